/*
 * Carries the peanut butter article as a typed constant that covers the label, the nutrition
 * figures and the storage trick announced in its description.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Protein and carbs are both given per two tablespoons, about 7 grams each, so a single tablespoon
 * has roughly 3.5 of either. Keep that serving size when changing a figure, or the comparison
 * breaks.
 */
export const peanutButterLabels: PostSource = {
  slug: 'peanut-butter-labels',
  title: 'How to pick a peanut butter',
  category: 'Foods',
  tags: ['Snacks', 'Labels', 'Fat'],
  published: '2023-01-11',
  description: 'The shortest list of ingredients wins, and there is a trick for the stirring.',
  text: `
Turn the jar around. The best ones list peanuts, perhaps salt, and end there. Others add sugar, and palm oil so that nothing separates. Two tablespoons of such a spread can bring a teaspoon of sugar. Jars marked "reduced fat" are the oddest of all: part of the peanut's good fat is taken out and replaced by starch and syrup.

Plain peanut butter has 7 grams of protein and about 7 grams of carbs in two tablespoons. On apple slices or a piece of toast it slows what is below it, and your line shows it.

The oil on top puts many people off. Store the closed jar upside down for a day, stir once from the bottom, then keep it in the fridge, where it stays mixed. And measure two tablespoons one single time. It is less than most knives believe.
`,
};
