/*
 * Presents a lab post on a slowly growing deficiency as a typed constant, ordered as signs, people
 * at risk, reading the result, and treatment.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The two borders make three cases: 180 counts as a lack, 300 leads to the methylmalonic acid
 * test, and 450 needs neither. The folic acid paragraph comes last as a rule of order, since
 * taking it first can mend the blood count and hide the continuing nerve damage.
 */
export const vitaminB12Levels: PostSource = {
  slug: 'vitamin-b12-levels',
  title: 'Vitamin B12 and the numb toe',
  category: 'Lab Tests',
  tags: ['Vitamins', 'Nerves', 'Metformin'],
  biomarker: 'Vitamin B12',
  published: '2024-12-16',
  description: 'A lack builds up over years and hides well. Some people should look for it.',
  text: `
The body keeps a store of B12 in the liver that lasts for two to five years. When it runs out, the signs are easy to misread: tiredness, tingling feet, a sore tongue, bad memory, low mood. Damage to nerves can stay if it is found late.

Who is at risk? Vegans without a supplement. People over sixty, whose stomachs free less of it from food. Anyone who has taken metformin or acid blockers for years, and those who have had stomach surgery.

Below 200 picograms per milliliter you lack it. Between 200 and 400, a second test, methylmalonic acid, tells whether your cells are short of it.

Tablets of 1,000 micrograms a day work for most people, even when the stomach is weak, because a small part slips through by itself. Others need shots.

Folic acid can mend the blood count while the nerves go on suffering. So have B12 checked first, and then take what is missing.
`,
};
