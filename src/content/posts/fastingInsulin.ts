/*
 * Provides a Lab Tests post linked to the Insulin biomarker, explaining how this value can rise
 * while glucose still looks normal.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The cutoffs are in microunits per milliliter and are soft by the text's own words. A 12 only
 * suggests resistance, and only if glucose is normal, while a 16 makes it fairly clear. Dropping
 * the unit would leave the numbers open to misreading in another one.
 */
export const fastingInsulin: PostSource = {
  slug: 'fasting-insulin',
  title: 'Fasting insulin, the early sign',
  category: 'Lab Tests',
  tags: ['Insulin', 'Prediabetes', 'Labs'],
  biomarker: 'Insulin',
  published: '2025-05-13',
  description: 'Insulin often rises years before glucose does.',
  text: `
Your body keeps glucose steady by making more insulin, for as long as it can. A perfect fasting glucose may therefore hide a great effort. Insulin shows the effort, often ten years before the sugar moves.

There is no official border. Below 6 or 7 microunits per milliliter is a calm pancreas. Above 10, with normal glucose, suggests that your cells have become hard of hearing. Above 15 it is fairly clear.

The value jumps from day to day, so never judge a single one. Fast for ten hours, sleep well the night before, don't train hard, and use the same lab again.

What brings it down? A walk after meals, strength training twice a week, more fiber, fewer sweet drinks, and an inch less around the waist. Have it measured again after three months. It is one of the first things to answer.
`,
};
