/*
 * Sets out the post comparing corn and flour tortillas by size and carbs, then by filling and
 * restaurant habits.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The 22 grams for two corn tacos is derived from the first paragraph, 2 times 11, and should be
 * recalculated if that figure changes. It covers the tortillas before filling, as the 50 grams for
 * a burrito-size flour tortilla does, so the two numbers can be compared.
 */
export const tacosCornOrFlour: PostSource = {
  slug: 'tacos-corn-or-flour',
  title: 'Corn or flour tortillas?',
  category: 'Foods',
  tags: ['Carbs', 'Mexican food', 'Portions'],
  published: '2022-05-20',
  description: 'The small one usually wins, and what you put in it wins more.',
  text: `
A six-inch corn tortilla has about 11 grams of carbs. A flour tortilla of the burrito size has 50, before any rice goes in. Corn is also treated with lime, an old Mexican craft that frees its niacin and adds calcium.

So two corn tacos begin with 22 grams. Fill them with beans, grilled fish or chicken, cabbage, onion and salsa, add avocado, and you have one of the best-balanced quick meals there is. Salsa is a vegetable in disguise, and nobody counts it.

At a restaurant the risk lies before the tacos, in the basket of chips that arrives when you are hungriest. Ask for it to come with the food, or take ten and pass it on. And choose between rice and tortillas instead of having both. You will hardly notice, but your afternoon will.
`,
};
