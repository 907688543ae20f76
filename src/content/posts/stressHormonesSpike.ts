import type { PostSource } from '@/content/writing/postsOf';

export const stressHormonesSpike: PostSource = {
  slug: 'stress-hormones-spike',
  title: 'Nothing eaten, and the line goes up',
  category: 'Hormones',
  tags: ['Stress', 'Glucose', 'Adrenaline', 'Cortisol'],
  published: '2023-05-31',
  description: 'A job interview can look like a sandwich.',
  text: `
Adrenaline is made for running away. It tells the liver to release sugar and the muscles to get ready. If you stay on your chair, the sugar stays in your blood. Members have seen 20 to 40 points from a dentist, a penalty shootout, or a call from the school.

This kind of rise is steep, has no meal before it, and is over within an hour or two. One such hill does no harm. A year of them is another matter, because cortisol joins in and makes you sleep badly and eat late.

Use up the fuel. Climb stairs, walk around the block, shake out your arms. Breathing slowly works as well, though it needs some practice.

Mark these hills in the app with a note instead of leaving them nameless. After a month you may see a pattern: Mondays at ten, perhaps. It is easier to move a meeting than to change your pancreas.
`,
};
