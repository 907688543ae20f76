/*
 * Explains two hunger hormones one after the other and then draws shared advice from both.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Body and description keep the same order: ghrelin is the one that says eat, leptin the one that
 * says enough. Swapping the paragraphs would break that match. The last paragraph heads off a
 * wrong conclusion from the second, namely that more leptin would help when the brain has stopped
 * listening.
 */
export const leptinAndGhrelin: PostSource = {
  slug: 'leptin-and-ghrelin',
  title: 'The hormones of hunger',
  category: 'Hormones',
  tags: ['Appetite', 'Sleep', 'Weight'],
  published: '2024-10-16',
  description: 'One says "eat", the other says "enough". Both can be misled.',
  text: `
Ghrelin comes from the empty stomach and rises before your usual mealtimes. It learns your schedule, which is why you get hungry at noon on Sundays, too. Wait for twenty minutes, and the wave often passes.

Leptin comes from fat cells and tells the brain how full the stores are. When you lose weight, it falls, and the brain believes in a famine: more appetite, less heat, less fidgeting. That is why the last ten pounds are harder than the first.

You can be kind to both. Sleep enough, since two short nights raise ghrelin by over a quarter and lower leptin. Eat protein, which keeps ghrelin down for the longest time. Lose weight slowly, and take a break of some weeks at a level you can hold.

Heavier people have plenty of leptin, but the brain no longer listens. Giving them more of it was tried, and it hardly helped.
`,
};
