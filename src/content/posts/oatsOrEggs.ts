import type { PostSource } from '@/content/writing/postsOf';

export const oatsOrEggs: PostSource = {
  slug: 'oats-or-eggs',
  title: 'Oats or eggs? We compared two breakfasts',
  category: 'Nutrition',
  tags: ['Breakfast', 'Oats', 'Experiments'],
  published: '2025-04-29',
  description: 'The same calories, two very different mornings.',
  text: `
We asked members to eat two breakfasts on two quiet mornings and to look at their lines.

The first was instant oats with honey and a banana. Many went above 160 within the hour, and were hungry before eleven. The second was two eggs with spinach on a slice of whole rye. The line hardly noticed.

Does that mean that oats lose? Not quite. Steel-cut oats with nuts and plain yogurt landed in between, and they bring a fiber that lowers cholesterol, which no egg has. Some people had a calm line with every kind of oats. A few had none with any.

This was no study, just a lot of curious people. Repeat it for yourself: same time, same sleep, no coffee before. Then eat the winner on workdays, and the other one when you are about to go for a run.
`,
};
