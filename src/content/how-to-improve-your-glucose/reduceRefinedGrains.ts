/*
 * Advice on trading white flour and rice for whole grains, with the limits of what that trade can
 * do.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The text keeps two claims apart: refined grains act faster, yet whole grains raise glucose too.
 * Dropping the second would promise too much, since the answer differs from person to person.
 */
export const reduceRefinedGrains: ArticleSource = {
  slug: 'reduce-refined-grains',
  title: 'Choose whole grains',
  published: '2023-10-30',
  screens: ['MY-DATA-SPIKE_COUNT'],
  text: `
White flour and white rice have lost the parts of the grain that slow it down. Your body turns them into glucose almost as quickly as sugar.

- Take bread whose first ingredient is a whole grain.
- Try barley, quinoa, bulgur or steel-cut oats.
- Cook pasta so that it still has bite.
- Let grains fill a quarter of the plate, not half.

Whole grains raise glucose too. How much differs from person to person, and your zones show how much for you.

Read on: [oats or eggs?](post:oats-or-eggs), and [what makes a grain whole](https://nutritionsource.hsph.harvard.edu/what-should-you-eat/whole-grains/).
`,
};
