/*
 * Supplies the article on saturated fat, which a glucose line hardly shows, and offers swaps for
 * it.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The opening grants that such a meal barely moves the line, because readers who judge food by
 * glucose alone would take it for harmless.
 */
export const limitSaturatedFat: ArticleSource = {
  slug: 'limit-saturated-fat',
  title: 'Go easy on saturated fat',
  published: '2023-10-03',
  screens: ['MY-DATA-TOTAL_SATURATED_FAT', 'MY-DATA-TOTAL_FAT'],
  prominence: 'full-screen',
  text: `
A meal of cheese and sausage barely moves your glucose line, but that is not all that counts. Much saturated fat raises LDL cholesterol, and over time it can make your body less sensitive to insulin.

## Swap more often than you stop

- Olive oil in place of butter
- Nuts, seeds and avocado in place of cheese on a salad
- Fish or beans in place of red meat twice a week

The macros of your day show how much of your fat is saturated.

Read on: [fats worth keeping in your kitchen](post:fats-worth-keeping).
`,
};
