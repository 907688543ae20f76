/*
 * Records the restaurant post as data, with the advice in the order of an evening out.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The two decisions promised in the description are the main course, chosen before hunger sets in,
 * and one of bread, wine or dessert. Everything at the table is optional on top of them. A third
 * decision made in advance would need a new description.
 */
export const eatingOutWell: PostSource = {
  slug: 'eating-out-well',
  title: 'Eat out and enjoy it',
  category: 'Nutrition',
  tags: ['Eating out', 'Social life', 'Portions'],
  published: '2022-09-15',
  description: 'Decide two things before you sit down, and forget about the rest.',
  text: `
Restaurants cook for the first bite: more butter, more salt, larger plates. That is part of the fun. You only need a plan for what you don't care about.

Look at the menu while you are not hungry and choose your main course then. Hunger is a poor reader. Next, pick one of three: bread, wine or dessert. Having one with real joy beats having all three by default.

At the table, ask for vegetables in place of one starch. Kitchens do it every day. Order sauces on the side, not to avoid them but to taste what you are eating. If portions are huge, have half packed before you begin, since nobody stops in the middle of a good thing.

And sit where you can walk home, or at least to a parking lot that is not the nearest. The meal will not know, but your line will.
`,
};
