/*
 * Packs the post on cooled rice into one object checked against the shared post type.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The apostrophe in the description is typographic; a straight one would end the single-quoted
 * string. In the safety paragraph every step counts: spores survive cooking, so steaming the rice
 * later does not make up for cooling it slowly. Keep the hour, the day and the reheating together.
 */
export const coldRiceTrick: PostSource = {
  slug: 'cold-rice-trick',
  title: 'Does cooling rice change it?',
  category: 'Foods',
  tags: ['Carbs', 'Resistant starch', 'Cooking'],
  published: '2021-11-18',
  description: 'Yesterday’s rice really is a little gentler, if you store it safely.',
  text: `
When cooked rice cools in the fridge, some of its starch folds into tight crystals that your enzymes cannot open. This resistant starch behaves like fiber. Most of it survives reheating, so a bowl of warmed leftovers often raises glucose somewhat less than the same bowl fresh from the pot.

The effect is real but modest. It does not turn white rice into a vegetable, and a double portion undoes it. Beans, an egg or a piece of fish beside the rice will do more for your line than the fridge can.

Mind the safety rule, because rice can carry spores that survive cooking. Spread what is left on a plate so that it cools fast, put it into the fridge within an hour, eat it within a day, and heat it until it steams. Rice that stood on the stove all evening belongs in the bin.
`,
};
