/*
 * Describes the ApoB blood test in an article object that also names its lab value in the
 * biomarker field.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The limits fall as the risk rises: 90 for healthy adults, 80 with a higher risk, 65 after a
 * heart attack. A result of 85 therefore meets the first and misses the second, so each number has
 * to stay with its group.
 */
export const apobExplained: PostSource = {
  slug: 'apob-explained',
  title: 'ApoB: counting the particles',
  category: 'Lab Tests',
  tags: ['Cholesterol', 'Heart', 'Risk'],
  biomarker: 'ApoB',
  published: '2025-07-29',
  description: 'Why the number of particles can matter more than their load.',
  text: `
Every particle that can carry cholesterol into the wall of an artery has exactly one ApoB protein on it. Count the proteins, and you have counted the particles.

Why not just use LDL cholesterol? It tells how much cargo there is, not how many trucks carry it. Two people with an LDL of 110 can have very different numbers of trucks, and it is the trucks that crash into the wall. With high triglycerides, diabetes or a large waist, there are often many small ones, and LDL looks better than it should.

Many doctors aim for less than 90 milligrams per deciliter in healthy adults, below 80 with a higher risk and below 65 after a heart attack. You need not fast for the test.

What lowers LDL lowers ApoB as well: less saturated fat, more soluble fiber, and medicine where the risk calls for it.
`,
};
