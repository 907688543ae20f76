/*
 * Supplies the article on breakfast swaps, each item naming the usual food first and its
 * replacement after the colon.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The closing caution belongs to the swaps: they cut carbs, and a dose of insulin set for more
 * carbs can then cause a low.
 */
export const lowCarbBreakfastSwaps: ArticleSource = {
  slug: 'low-carb-breakfast-swaps',
  title: 'A calmer start: breakfast swaps',
  published: '2023-10-03',
  screens: ['MY-DATA-SPIKE_COUNT'],
  film: '4119a2148bfcc431c350836e53831e7144ee647f6bb0',
  hasPoster: true,
  text: `
Cereal, juice and toast make breakfast the highest rise of the day for many people. These swaps keep the taste and lose the peak.

- Cereal: plain yogurt with nuts, seeds and berries
- Pancakes: almond flour pancakes
- A bagel: an omelet with vegetables and half a slice of whole grain bread
- Juice: the whole fruit, and water

Change one breakfast a week and keep what you like. With insulin or pills that cause lows, ask your doctor first: the same dose can be too much for fewer carbs.
`,
};
