/*
 * Describes the article on oats, barley and LDL as one typed object, with the daily dose from the
 * title carried through the body into kitchen portions.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Three grams equals a cup and a half of cooked oatmeal, so one cup gives about two, while a cup
 * of barley gives the full three. The title names the same dose. The 'Oats' and 'Breakfast' tags
 * are spelled exactly as in oatsOrEggs.
 */
export const oatsAndCholesterol: PostSource = {
  slug: 'oats-and-cholesterol',
  title: 'Three grams of beta-glucan',
  category: 'Heart Health',
  tags: ['Cholesterol', 'Fiber', 'Breakfast', 'Oats', 'Barley'],
  published: '2021-12-09',
  description: 'One of the few health claims on a box that the authorities have checked.',
  text: `
Beta-glucan is the slimy part of oats and barley. In the gut it binds bile acids, which are made from cholesterol. The body must make new ones and takes the material from your blood. With three grams a day LDL falls by around five to seven percent in a month.

Three grams are in a cup and a half of cooked oatmeal, or a cup of cooked barley. Oat bran has the most for its weight.

The kind of oats hardly matters for cholesterol, but it does for glucose. Steel-cut oats are slow, rolled ones less so, and instant oats with maple flavor are nearly a sweet. If your line jumps after any of them, take half a portion and add nuts and yogurt, or cook the oats with an egg white stirred in.

Barley is the answer for those who dislike porridge. It goes into soup, and nobody at the table needs to know that it is good for them.
`,
};
