/*
 * Holds the article on what a raised homocysteine level means and how little lowering it may
 * achieve.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The text keeps two claims apart: vitamins lower the value reliably, yet heart attacks did not
 * become fewer. Merging them would promise a benefit the article denies. The limit of 15 is in
 * micromoles per liter and opens a search for causes, with B12 first, rather than naming a
 * disease.
 */
export const homocysteineLevels: PostSource = {
  slug: 'homocysteine-levels',
  title: 'Homocysteine, and whether to care',
  category: 'Lab Tests',
  tags: ['Vitamins', 'Heart', 'Genes'],
  biomarker: 'Homocysteine',
  published: '2024-05-20',
  description: 'A high value is easy to lower. What you gain by it is less certain.',
  text: `
This amino acid appears while the body recycles another one. B12, folate and B6 clear it away, so a high level often means that one of them is missing. Weak kidneys, an underactive thyroid and a gene called MTHFR can raise it as well.

People with high values have more strokes and dementia. That started a wave of trials with B vitamins. They lowered homocysteine reliably. Heart attacks did not become fewer, and strokes only a little, mostly in countries where flour has no added folate.

So the number is best read as a hint. Above 15 micromoles per liter, check B12 first, then folate, the thyroid and the kidneys, and treat what you find. Leafy greens, beans and eggs cover the needs of most people.

Very many carry an MTHFR variant, and it does not explain everything that the internet says it does. Medical societies advise against testing for it. The blood value itself tells more.
`,
};
