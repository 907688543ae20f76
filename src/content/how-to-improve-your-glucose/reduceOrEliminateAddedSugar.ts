/*
 * Gives daily limits for added sugar and names the foods in which it hides.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The figures work together: one can with 39 grams is already 14 over the limit of 25 and 3 over
 * the limit of 36, which supports the advice to begin with drinks.
 */
export const reduceOrEliminateAddedSugar: ArticleSource = {
  slug: 'reduce-or-eliminate-added-sugar',
  title: 'Cut down on added sugar',
  published: '2023-10-30',
  screens: ['MY-DATA-SPIKE_COUNT', 'MY-DATA-TOTAL_SUGAR', 'MY-DATA-TOTAL_ADDED_SUGAR'],
  text: `
Sugar that is added to food brings energy and nothing else, and it arrives fast. Health bodies advise less than 25 grams a day for women and 36 for men.

## Where it hides

- Drinks: one can of soda has about 39 grams
- Flavored yogurt, cereal and granola
- Sauces, dressings and bread

Look for "added sugars" on the label. Begin with what you drink: it is the largest part for most people and the easiest to change.

Read on: [sixty names for sugar](post:hidden-sugar-names) and [how to read a label](post:read-a-label).
`,
};
