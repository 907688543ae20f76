/*
 * Delivers a food post as one object: nutrition figures first, then a worry about soy answered,
 * then a numbered method for cooking it.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The digits 1 to 3 are ordinary characters in the string, so inserting a step means renumbering
 * by hand. Their order carries meaning, since pressing removes the water before browning, and the
 * sauce goes in only at the end.
 */
export const tofuThatTastes: PostSource = {
  slug: 'tofu-that-tastes',
  title: 'Tofu that tastes of something',
  category: 'Foods',
  tags: ['Protein', 'Plant-based', 'Cooking'],
  published: '2023-06-21',
  description: 'It is bland on purpose. Three steps fix that.',
  text: `
Half a block of firm tofu, about 200 grams, has around 20 grams of complete protein and almost no carbs. It costs less than chicken and waits in the fridge for weeks. Swapping some red meat for soy lowers LDL cholesterol a little, by three to four percent in most trials.

And no, soy does not upset men's hormones at the amounts people eat. Dozens of trials have looked for it and found nothing.

What people dislike is wet tofu. So:

1. Press it. Wrap the block in a towel and set a heavy pan on it for 15 minutes.
2. Tear it instead of cutting it. Rough edges hold sauce and turn crisp.
3. Brown it first, in a hot pan with a little oil, and add soy sauce, garlic and ginger only at the end.

Serve it over vegetables with half the rice you would usually take. The leftovers are good cold.
`,
};
