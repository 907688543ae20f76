/*
 * Supplies a one-paragraph article that ties calories to weight and to hunger.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The link target start-small is shared with whatIsMetabolicHealth, so both follow if that slug
 * changes.
 */
export const whenCaloriesMatter: ArticleSource = {
  slug: 'when-calories-matter',
  title: 'When calories matter',
  published: '2025-09-01T17:13:30.475Z',
  date: '2025-09-01 00:00',
  uuid: '5733c20f-d429-4e8e-8974-409b68cbdd90',
  screens: ['MY-DATA-TOTAL_CALORIES'],
  prominence: 'full-screen',
  text: `
To lose weight you need to eat less energy than you use. Steady glucose, protein and fiber make that easier, because you are less hungry. [Read more](post:start-small).
`,
};
