/*
 * Defines the cholesterol post, a lab article that also names the biomarker it belongs to.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The limits assume mg/dL. With total cholesterol 200 and HDL 50, non-HDL is 150, above the 130
 * mark; triglycerides of 150 divided by 50 give 3, the upper border. In mmol/L the ratio comes out
 * differently, so 2 and 3 would no longer fit.
 */
export const cholesterolBeyondLdl: PostSource = {
  slug: 'cholesterol-beyond-ldl',
  title: 'Cholesterol beyond LDL',
  category: 'Lab Tests',
  tags: ['Cholesterol', 'Heart', 'Labs'],
  biomarker: 'ApoB',
  published: '2025-07-22',
  description: 'ApoB and triglycerides complete the picture.',
  text: `
A standard panel has four values, and most people look at one. The other three can tell a different story.

Do a small sum first: total cholesterol minus HDL. The result, non-HDL cholesterol, covers everything that can harm an artery. It costs nothing and should be less than 130 for most adults.

Then look at the triglycerides. They speak of sugar, alcohol and insulin. Divided by HDL, they hint at how well your cells listen: a result under 2 is a friendly sign, above 3 it is worth asking further. The border differs between ethnic groups, so take it as a clue.

At your next test, ask for two values that the panel leaves out. ApoB counts the particles. Lp(a), which you need only once in your life, tells what you have inherited.
`,
};
