/*
 * Covers a largely inherited blood value that is usually measured once, why it matters and what
 * remains to be done about a high result.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The slug drops the parentheses of Lp(a), while the biomarker field keeps them, so the two
 * strings are not interchangeable. The limits of 50 and 125 are written in different units; their
 * ratio of 2.5 must not be used to convert results, because the text says that no exact conversion
 * exists.
 */
export const lpAOnceInALifetime: PostSource = {
  slug: 'lp-a-once-in-a-lifetime',
  title: 'Lp(a): the test you need once',
  category: 'Lab Tests',
  tags: ['Cholesterol', 'Genes', 'Heart'],
  biomarker: 'Lp(a)',
  published: '2024-11-07',
  description: 'One in five people has it, most do not know, and no diet changes it.',
  text: `
Lipoprotein(a) is an LDL particle with a sticky tail. Your genes set its level before you go to school, and it stays there. A high one roughly doubles the lifetime risk of a heart attack and also harms the aortic valve.

Since it hardly changes, one measurement is enough for most adults. Experts in Europe and America now advise it for everyone. Above 50 milligrams per deciliter, or 125 nanomoles per liter, counts as high. The two units cannot be converted exactly, so compare only like with like.

What can you do with a number that you cannot change? Quite a lot. Treat everything else more strictly: LDL, blood pressure, glucose, smoking. Tell your brothers, sisters and children, since each of them has an even chance of it.

Medicines that lower Lp(a) by 80 percent and more are in large trials. Whether they also prevent heart attacks is what those trials are to show.
`,
};
