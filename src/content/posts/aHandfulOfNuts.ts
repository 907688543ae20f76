/*
 * Exports one article about eating nuts as a plain object. The import is type-only, so it is
 * erased on compile and leaves no runtime dependency on the writing module.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The portion figures hang together: 23 almonds, 14 walnut halves and 49 pistachios each stand for
 * the single ounce that the text puts at about 170 calories. A different portion size means
 * changing all of them.
 */
export const aHandfulOfNuts: PostSource = {
  slug: 'a-handful-of-nuts',
  title: 'A handful of nuts a day',
  category: 'Foods',
  tags: ['Snacks', 'Fat', 'Heart', 'Almonds', 'Walnuts'],
  published: '2022-09-20',
  description: 'Few snacks have been studied as well, and few have done as well.',
  text: `
In a large Spanish trial, older people at risk were asked to eat a Mediterranean diet, and one group received a bag of mixed nuts every week. After about five years they had suffered clearly fewer strokes than those who were only told to eat less fat.

Nuts are rich in calories on paper: about 170 in an ounce. Yet people who eat them daily do not gain more weight. They fill you up, and part of the fat leaves the body inside bits of nut that were never fully chewed.

An ounce is what fits in a cupped palm: 23 almonds, 14 walnut halves or 49 pistachios. Buy them raw or roasted, salted only lightly, and put a portion in a bowl. Pistachios in the shell are the slowest to eat, and the empty shells show you how many there were. Children under five can choke on whole nuts: give them nut butter, spread thinly.
`,
};
