/*
 * Exports the article on insulin resistance in people of normal weight, with its listing details
 * beside the text.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The BMI of 23 applies to the group named just before it, so those two sentences belong together.
 * At a height of 1.70 meters it corresponds to about 66 kilograms, while the more common limit of
 * 25 would be reached at about 72.
 */
export const healthyWeightAndInsulin: PostSource = {
  slug: 'healthy-weight-and-insulin',
  title: 'Slim, and still insulin resistant',
  category: 'Metabolic Health',
  tags: ['Weight', 'Insulin', 'Genes'],
  published: '2022-10-17',
  description: 'A scale can say "fine" while your liver says something else.',
  text: `
About one person in five with a normal weight has the blood values of somebody much heavier: high triglycerides, low HDL, rising glucose. Where fat goes matters more than how much there is. Some bodies have little room under the skin and put it into liver and muscle instead.

It runs in families and is more common in people from South and East Asia. There, doctors look for diabetes from a BMI of 23. Little muscle adds to it, and so do smoking, bad sleep and long days of sitting.

Because nothing shows, nobody tests. If a parent had diabetes, or your trousers get tighter at the same weight, ask for HbA1c, a lipid panel and perhaps fasting insulin.

The aim is not to get thinner. It is to change what you are made of. Strength training twice a week, protein, fewer sweet drinks and walks after meals can mend the values while the scale stands still.
`,
};
