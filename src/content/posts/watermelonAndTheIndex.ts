/*
 * Returns nothing and computes nothing; it is a post held as data which uses one fruit to separate
 * glycemic index from glycemic load.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Load is index times carbs divided by 100. With 50 grams in a pound and a half, a quarter pound
 * has about 8, and an index of 75 then gives about 6.
 */
export const watermelonAndTheIndex: PostSource = {
  slug: 'watermelon-and-the-index',
  title: 'Watermelon and the trouble with the glycemic index',
  category: 'Foods',
  tags: ['Fruit', 'Glycemic index', 'Science'],
  published: '2022-08-19',
  description: 'A food can score badly on paper and still leave your line flat.',
  text: `
Watermelon has a glycemic index in the seventies, near that of white bread. By that number nobody with a sensor should touch it. Yet a slice in July may leave hardly a trace on yours.

The reason lies in how the index is made. Testers eat as much of a food as it takes to reach 50 grams of carbs. For bread that is three slices. For watermelon it is about a pound and a half. The index tells how fast the carbs act, not how many you eat.

Multiply speed by amount and you get the glycemic load, which is low for an ordinary slice. It is the more useful of the two numbers. Better still is the third one, your own: eat the slice after a meal, look two hours later, and believe what you see.
`,
};
