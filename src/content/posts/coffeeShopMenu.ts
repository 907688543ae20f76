/*
 * Exports the coffee-shop post, with its figures written as prose and not computed anywhere.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The sugar figures hang on one pump being about 5 grams: four to six pumps make 20 to 30 grams,
 * so asking for one saves 15 to 25. Change the pump size and the latte example shifts with it.
 * Straight double quotes in the body need no escape between backticks.
 */
export const coffeeShopMenu: PostSource = {
  slug: 'coffee-shop-menu',
  title: 'Reading the coffee-shop menu',
  category: 'Foods',
  tags: ['Drinks', 'Sugar', 'Coffee', 'Latte'],
  published: '2022-04-18',
  description: 'The coffee is fine. It is what happens to it on the way to the counter.',
  text: `
Black coffee has two calories, and people who drink three or four cups a day develop type 2 diabetes less often. Then come the pumps. One pump of syrup is about 5 grams of sugar, and a large flavored latte gets four to six. Frozen drinks reach 60 grams, more added sugar than a woman should have in two days.

A few words make the difference, and you can say them without slowing down the line:

- "One pump, please." You will still taste it.
- "Unsweetened," for iced tea, matcha and plant milk. Many matcha and chai powders are half sugar.
- "Small." The first five sips are the best ones anyway.

Cinnamon and cocoa powder on the side table are free. And if you see your glucose rise after black coffee alone, you are not imagining it: caffeine can nudge the liver to release some of its sugar.
`,
};
