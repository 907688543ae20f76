/*
 * Carries a Nutrition post that contrasts fructose from fruit with fructose from drinks, and names
 * lab values that reveal it.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Dose and speed both matter in the comparison: an apple gives 10 grams over ten minutes, or 1
 * gram a minute, while a soda gives 40 in five, or 8 a minute. Keep the minutes with the grams, or
 * only the fourfold amount remains.
 */
export const fructoseAndYourLiver: PostSource = {
  slug: 'fructose-and-your-liver',
  title: 'Fructose: what your sensor does not see',
  category: 'Nutrition',
  tags: ['Fructose', 'Liver', 'Drinks'],
  published: '2025-03-11',
  description: 'Fruit is fine. Sweet drinks are another matter.',
  text: `
Table sugar is half glucose, half fructose. Your sensor sees the first half. The second goes to the liver, without raising the line much.

In small amounts this is no problem at all. An apple brings about ten grams of fructose, wrapped in fiber, over ten minutes. The gut itself turns much of it into other things before it reaches the liver.

A large soda brings forty grams in five minutes. Then the liver turns what it can't use into fat. Some of it stays there, some travels on as triglycerides, and uric acid goes up as well.

So a flat line after agave syrup, "fruit-sweetened" candy or a liter of juice is not a clean bill. Eat fruit, drink water, and look at three lab values that do see fructose: triglycerides, ALT and uric acid.
`,
};
