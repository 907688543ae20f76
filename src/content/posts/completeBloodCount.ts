/*
 * Delivers the blood count post, tied to hemoglobin through the optional biomarker field.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The description promises three kinds of cells, matched by three paragraphs that open in bold;
 * MCV is bold too but is a measure, not a fourth kind. The HbA1c warning follows from cell life:
 * if red cells live well under three months, they gather less glucose and the result can read too
 * low.
 */
export const completeBloodCount: PostSource = {
  slug: 'complete-blood-count',
  title: 'Your blood count, line by line',
  category: 'Lab Tests',
  tags: ['Blood', 'Iron', 'Immune system', 'Anemia'],
  biomarker: 'Hemoglobin',
  published: '2023-05-15',
  description: 'Three kinds of cells and a dozen abbreviations.',
  text: `
**Red cells** carry oxygen. Hemoglobin is the part that does the carrying. When it is low you have anemia. The **MCV** shows the size of the cells and gives a clue why: small ones suggest that iron is missing, large ones B12 or folate, or a lot of alcohol.

**White cells** defend you. They go up with infections, stress, smoking and cortisone, and down after some viruses. A value just outside the range in someone who feels well usually means: repeat it in a month.

**Platelets** close wounds. Between 150 and 400 thousand is normal.

The RDW tells how different the red cells are in size. It can rise before anemia shows.

Red cells matter for your HbA1c, too. They live for about three months, and the test assumes that. With anemia, after bleeding or a transfusion, the result can be wrong in either direction. Your sensor's average is a good second opinion then.
`,
};
