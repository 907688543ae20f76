/*
 * Stores the article on what HDL values do and don't say about heart risk, together with the
 * marker it deals with.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The limits depend on sex: 45 is low for a woman, being under 50, but not for a man, whose limit
 * is 40. The upper range of 80 or 90 is a separate warning, which is why the title doesn't simply
 * call more better.
 */
export const hdlIsComplicated: PostSource = {
  slug: 'hdl-is-complicated',
  title: 'HDL: why more is not always better',
  category: 'Lab Tests',
  tags: ['Cholesterol', 'Heart', 'Science'],
  biomarker: 'HDL',
  published: '2024-12-31',
  description: 'The "good" cholesterol has lost some of its halo.',
  text: `
HDL carries cholesterol back to the liver. Low values, under 40 for men and 50 for women, go along with more heart disease, so everyone hoped that raising it would protect. Several drugs did raise it. They prevented almost nothing, and in very high ranges, above 80 or 90, the risk seems to go up again.

So HDL is better understood as a messenger. It is low when triglycerides are high, when insulin works badly, and in people who smoke or never move. Mend those, and it rises along with them.

What helps is what helps anyway: regular exercise, giving up cigarettes, losing weight around the waist, and olive oil or nuts in place of starch. Alcohol raises HDL as well, and that is no reason to drink.

Don't let a splendid HDL comfort you about a high LDL. They are not a bank account in which one pays for the other. Ask about ApoB, which counts what really gets stuck.
`,
};
