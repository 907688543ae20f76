/*
 * Assembles the chocolate post, whose sugar figures follow from the cocoa percentage.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * An ounce is about 28 grams. At 70 percent cocoa the remaining 30 percent is some 8 grams of
 * sugar; at 85 percent the remaining 15 is about 4. Milk chocolate has its own figure because milk
 * solids fill part of the rest, so the subtraction fails there.
 */
export const darkChocolateMath: PostSource = {
  slug: 'dark-chocolate-math',
  title: 'The mathematics of dark chocolate',
  category: 'Foods',
  tags: ['Snacks', 'Sugar', 'Labels'],
  published: '2022-04-29',
  description: 'The number on the wrapper tells you the sugar, if you know how to read it.',
  text: `
A bar with 70 percent cocoa is 70 percent bean. Nearly all of the rest is sugar. So three squares of it, an ounce in all, hold about 8 grams. With 85 percent it is 4 grams, and with milk chocolate 15.

The bean itself is half fat, which slows the sugar down, and rich in flavanols, which relax blood vessels a little. In a trial with more than 20,000 people, cocoa extract did not clearly prevent heart attacks, so eat chocolate because you like it, not as a pill.

Move up in steps of ten percent and stay a few weeks on each. Let a square melt instead of chewing it. After dinner is the best moment, since a full stomach takes the edge off the sugar. One caution: some dark bars contain cadmium or lead from the soil. Changing brands now and then spreads that risk.
`,
};
