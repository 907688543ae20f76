/*
 * Explains the C-peptide test in an article object, with the biomarker field naming the measured
 * value separately from the longer title.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * A value means little without the glucose from the same moment: low C-peptide beside high glucose
 * points to a failing pancreas, while a high one points to overwork. Weak kidneys push the result
 * up, so a reading that looks adequate can hide a low production.
 */
export const cPeptideTest: PostSource = {
  slug: 'c-peptide-test',
  title: 'C-peptide: is your pancreas still working?',
  category: 'Lab Tests',
  tags: ['Insulin', 'Diabetes', 'Pancreas'],
  biomarker: 'C-peptide',
  published: '2023-01-06',
  description: 'For each drop of insulin that you make, there is a witness.',
  text: `
The pancreas makes insulin as a long chain and cuts a piece out of it. That piece is the C-peptide. It enters the blood together with insulin, but the liver leaves it alone, so it stays for longer and is easier to measure.

It is most useful when someone injects insulin. A normal insulin test cannot tell the injected from the body's own. C-peptide can, for there is none in the vial.

Low values beside high glucose mean that the factory is closing, as in type 1 diabetes. High ones mean that it works overtime, as in insulin resistance. Some adults are told that they have type 2, are slim, and need insulin within a few years. In them a low C-peptide and a test for antibodies can reveal a slow form of type 1. The treatment is different.

It must be read with the glucose from the same moment. And weak kidneys keep it in the blood, which makes it look better than it is.
`,
};
