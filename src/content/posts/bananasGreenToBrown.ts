/*
 * Carries the article on how a banana changes as it ripens, exported as an object literal without
 * any processing.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Ripening changes how fast the carbs arrive and hardly their total, so the 27 grams hold for
 * green and brown fruit alike. Eating half, the first of the three moves, brings that to about
 * 13.5 grams; the other two slow the sugar down or burn it.
 */
export const bananasGreenToBrown: PostSource = {
  slug: 'bananas-green-to-brown',
  title: 'Bananas, from green to brown',
  category: 'Foods',
  tags: ['Fruit', 'Carbs', 'Fiber'],
  published: '2024-07-17',
  description: 'The same fruit is a different food on Monday and on Friday.',
  text: `
A green banana is mostly starch, and part of that starch resists digestion. It reaches the large intestine whole, where bacteria live on it. As the peel turns yellow and then spotted, enzymes turn the starch into sugar. The total of carbs hardly changes, about 27 grams in a medium fruit, but the speed does.

If a ripe banana on its own gives you a steep line, you have three easy moves before you give it up. Eat half, and keep the rest in its peel. Put it next to something slow, such as plain yogurt, peanut butter or a handful of walnuts. Or eat it just before you move: a banana on the way to a run is fuel, while the same banana at the desk has nowhere to go.

Very ripe ones freeze well. Sliced and frozen, half a banana sweetens a whole bowl of yogurt, and nobody misses the sugar.
`,
};
