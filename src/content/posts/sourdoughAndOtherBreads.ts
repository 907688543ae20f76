/*
 * Records what to look for in a loaf, in an article that passes from grain structure to sourdough
 * and ends with checks for the shop.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The "two lines of the label" in the description are the first ingredient and the fiber per
 * slice. Two grams agrees with the rule in readALabel for a slice with 20 grams of carbs, so a
 * change to either post should consider the other.
 */
export const sourdoughAndOtherBreads: PostSource = {
  slug: 'sourdough-and-other-breads',
  title: 'What makes one bread better than another?',
  category: 'Foods',
  tags: ['Bread', 'Carbs', 'Fermentation', 'Sourdough'],
  published: '2022-04-12',
  description: 'Look past the brown color and read two lines of the label.',
  text: `
Brown bread can be white bread with a tan: a spoon of malt is enough. What slows a slice down is structure. Whole kernels and seeds that you can see must be broken up by your stomach. Fine flour, even whole-grain flour, has had that work done by the mill.

Sourdough adds something else. Its bacteria make acids during the long rise, and those acids slow digestion. In small trials, people's glucose rose less after true sourdough than after the same flour raised with yeast. Many supermarket loaves only borrow the name, though. If the list of ingredients shows yeast and vinegar, the dough had no time to sour.

Two quick checks in the shop: the first ingredient should be a whole grain, and a slice should bring at least two grams of fiber. Then test the loaf you like best at home, with the topping that you usually have.
`,
};
