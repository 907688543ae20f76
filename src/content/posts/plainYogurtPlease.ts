/*
 * Exposes the yogurt article as a constant object, comparing sugar first and protein second before
 * giving a way to get used to the plain kind.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * With 15 to 18 grams described as twice the usual amount, ordinary yogurt comes to about 8 or 9.
 * The sweet share steps down from half to a quarter.
 */
export const plainYogurtPlease: PostSource = {
  slug: 'plain-yogurt-please',
  title: 'Plain yogurt, please',
  category: 'Foods',
  tags: ['Dairy', 'Protein', 'Sugar'],
  published: '2022-03-07',
  description: 'One word on the lid decides between breakfast and dessert.',
  text: `
A small cup of fruit yogurt often carries three teaspoons of added sugar. The plain one beside it has none, only the milk's own lactose, part of which the bacteria have eaten already. That is also why many who cannot drink milk do well with yogurt.

Greek and Icelandic kinds are strained, so the whey runs off and the protein stays: 15 to 18 grams in a small bowl, twice as much as in ordinary yogurt. It is an easy way to bring protein into a morning that has none.

If plain tastes too sour at first, do not give up on it. Mix it half and half with the sweet kind for a week, then a quarter. Cinnamon, vanilla and ripe berries help. Most tongues need about three weeks. After that, the old favorite tastes like syrup.
`,
};
