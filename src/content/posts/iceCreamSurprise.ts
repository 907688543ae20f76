/*
 * Exposes the article on why ice cream may barely raise glucose, as fixed data.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The flat line has two separate causes: fat delays the sugar, and fructose is invisible to a
 * glucose sensor. Only the first concerns timing, so both are needed for the warning that a flat
 * curve says nothing about calories or the liver. The 15 grams are for one small scoop.
 */
export const iceCreamSurprise: PostSource = {
  slug: 'ice-cream-surprise',
  title: 'The ice cream surprise',
  category: 'Foods',
  tags: ['Sugar', 'Fat', 'Spikes'],
  published: '2023-10-12',
  description: 'Your line may forgive it sooner than a bowl of rice. That does not make it a vegetable.',
  text: `
You eat two scoops of ice cream, and there is hardly a hill on your line. What is going on?

Cream is full of fat, which keeps the sugar in your stomach for longer, and part of the sugar is fructose, which a glucose sensor does not see. A small scoop also has just 15 grams of carbs, less than a slice of toast with jam.

So the sensor tells the truth, but only about one thing. It says nothing about calories, saturated fat, or what the fructose does in your liver. A food is not good because it is flat, and not bad because it makes a wave.

Use the knowledge in a friendly way. If you want something sweet, a scoop of real ice cream after dinner is an honest choice. "Light" kinds with sugar alcohols and starch often rise higher, and people eat the whole tub.
`,
};
