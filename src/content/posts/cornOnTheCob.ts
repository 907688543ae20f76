/*
 * Makes the corn post available as a single exported record.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The comparison with bread uses total carbs: 19 grams, of which 2 are fiber, leaving about 17
 * that can raise glucose. The second paragraph is ordered from slow to fast, from kernels through
 * cornmeal and cornflakes to syrup, so a new example belongs at its proper speed.
 */
export const cornOnTheCob: PostSource = {
  slug: 'corn-on-the-cob',
  title: 'Corn: vegetable, grain or candy?',
  category: 'Foods',
  tags: ['Vegetables', 'Carbs', 'Cooking'],
  published: '2024-03-26',
  description: 'An ear in August is a starch with good manners.',
  text: `
Botanists call corn a grain, cooks call it a vegetable, and your body sides with the botanists. A medium ear has 19 grams of carbs and 2 grams of fiber, roughly a slice of bread. What slows it down is the skin of each kernel, which your teeth must break.

The further corn moves from the cob, the faster it gets. Kernels in a salad are gentle. Cornmeal is quicker, cornflakes are among the fastest foods ever measured, and corn syrup is simply sugar.

So count the ear as the starch of the meal, and skip the bun or the potato salad beside it. Grill it in its husk for 20 minutes, then brush it with lime, chili and a little crumbled cheese instead of a stick of butter. Leftover kernels, cut from the cob and browned in a pan, make black beans taste like summer.
`,
};
