/*
 * Supplies the article on pairing carbs with protein, fat and fiber, through examples of simple
 * partners.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * Its three screens match the three partners in the title. The paragraph after the list keeps the
 * advice from simply adding energy: a partner takes the place of some carbs, as when nuts go with
 * an apple instead of more fruit.
 */
export const addProteinFatAndFiber: ArticleSource = {
  slug: 'add-protein-fat-and-fiber',
  title: 'Never let carbs go alone',
  published: '2023-10-03',
  screens: ['MY-DATA-TOTAL_FIBER', 'MY-DATA-TOTAL_PROTEIN', 'MY-DATA-TOTAL_FAT'],
  text: `
Bread, fruit or rice by themselves leave the stomach quickly, and their glucose arrives all at once. Protein, fat and fiber slow that down.

## Simple partners

- An apple with a handful of nuts
- Toast with egg or hummus instead of jam
- Rice with beans, vegetables and fish
- Oats with plain yogurt, seeds and berries

Partners add energy too, so let them take the place of some of the carbs rather than coming on top. The zone of your meal shows whether the pair works for you.

Read on: [what carbs do to blood sugar](https://nutritionsource.hsph.harvard.edu/carbohydrates/carbohydrates-and-blood-sugar/).
`,
};
