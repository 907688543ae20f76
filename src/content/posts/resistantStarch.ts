/*
 * Provides the post on starch that escapes digestion, as data alone: importing it builds one
 * object and has no other effect.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The "four places" are listed in running prose, not as bullets, so the count must be kept by
 * hand: seeds and grains, raw starches, cooked and cooled ones, powders. From the usual 5 grams to
 * the lowest trial amount of 15, a reader has 10 to add.
 */
export const resistantStarch: PostSource = {
  slug: 'resistant-starch',
  title: 'The starch that acts like fiber',
  category: 'Nutrition',
  tags: ['Fiber', 'Gut', 'Carbs'],
  published: '2022-12-05',
  description: 'Some starch travels through you unopened. Your bacteria are waiting for it.',
  text: `
Digestion does not catch everything. Resistant starch slips past the small intestine and feeds microbes further down. From it they make butyrate, the favorite fuel of the gut's own lining, and a compound that improves the way the body answers insulin.

You find it in four places: in seeds and whole grains, where cell walls protect it. In raw starches, such as green bananas and uncooked oats. In potatoes, rice and pasta that were cooked and then cooled. And in some powders, made from corn or green bananas.

Most people eat about 5 grams a day. The amounts that changed something in trials were 15 to 30. A cold lentil salad, overnight oats and yesterday's potatoes take you a good part of the way.

Go slowly. The same bacteria also make gas, and they are enthusiastic.
`,
};
