/*
 * Supplies the article on eating more fiber, with amounts for some of the steps.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The amounts fit the claim above them: half of 25 to 35 grams is about 12 to 18, and beans with 7
 * plus chia with 8 add 15.
 */
export const glucoseConsiderFiberAFriend: ArticleSource = {
  slug: 'glucose-consider-fiber-a-friend',
  title: 'Make fiber your friend',
  published: '2023-10-03',
  prominence: 'full-screen',
  text: `
Fiber is the part of plants that you do not digest. It slows the way of sugar into the blood, feeds your gut and keeps you full.

Most adults get about half of the 25 to 35 grams a day that are advised. Some easy steps:

- Beans or lentils in a soup or salad: 7 grams in half a cup
- Two spoons of chia seeds in yogurt: about 8 grams
- Whole fruit in place of juice
- Vegetables at every meal

Add it over some weeks and drink enough water, so that your gut gets used to it.

Read on: [more fiber without the bloat](post:fiber-without-the-bloat).
`,
};
