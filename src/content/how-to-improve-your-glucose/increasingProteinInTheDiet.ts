/*
 * Supplies the article on protein, with an aim for each meal and foods that show the amount.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The 25 grams of the examples lie within the aim of 20 to 35, so a new aim may call for new
 * portions. The caution about kidney disease belongs to the advice to eat more.
 */
export const increasingProteinInTheDiet: ArticleSource = {
  slug: 'increasing-protein-in-the-diet',
  title: 'Get enough protein',
  published: '2023-10-03',
  screens: ['MY-DATA-TOTAL_PROTEIN'],
  text: `
Protein keeps you full, keeps your muscles and hardly raises glucose. A good aim for many adults is 20 to 35 grams at each meal.

## What 25 grams look like

- A palm of chicken, fish or lean meat
- A large cup of plain Greek yogurt
- Four eggs, or two with some cottage cheese
- Half a block of extra firm tofu, about 200 grams

Breakfast is where most people have the least. Begin there. With kidney disease, ask your doctor before you eat much more protein.

Read on: [how much protein breakfast needs](post:protein-at-breakfast), and [which sources are best](https://nutritionsource.hsph.harvard.edu/what-should-you-eat/protein/).
`,
};
