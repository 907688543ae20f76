/*
 * Gives the article on interval training for ordinary people its metadata and its text in a single
 * export.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The recipe appears in the description and again in the body, so change both together. Four
 * rounds of four hard and three easy minutes make 28, which leaves about 12 of the stated 40 for
 * the warm-up and anything around it.
 */
export const hiitWithoutInjury: PostSource = {
  slug: 'hiit-without-injury',
  title: 'Intervals for normal people',
  category: 'Exercise',
  tags: ['Cardio', 'HIIT', 'Safety', 'Intervals'],
  published: '2023-07-07',
  description: 'Four minutes hard, three minutes easy, four times. A recipe from Norway.',
  text: `
High-intensity training improves fitness faster than steady exercise, and it has helped people with heart disease as well as students. The best-studied version is long rather than wild: four minutes at a pace where you can say only a few words, then three minutes easy, repeated four times. With a warm-up it takes 40 minutes.

Choose something that is kind to your joints: a bike, a rower, a steep hill. Once a week is a good start, twice is plenty. Muscles grow during the days between.

Don't be surprised when glucose rises. Adrenaline tells the liver to send fuel, and it sends too much. The line usually settles within an hour or two, and insulin works better for a day afterwards.

If you have heart trouble, chest pain, or have not moved for years, get checked before you try. And on a day after a bad night, walk instead.
`,
};
