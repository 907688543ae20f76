/*
 * Holds the short lesson on aging: muscle and the response to insulin decline with the years, and
 * strength training slows both.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const agingMetabolicHealthLesson: ArticleSource = {
  slug: 'varnek-aging-metabolic-health',
  uuid: '9e81731e-5a60-4fa4-9c5c-b47c3d8c9dd0',
  title: 'Aging',
  published: '2024-08-07T13:33:08.993Z',
  date: '2024-05-02 12:00',
  film: '4eca510ca0d7d903ecbec3f90392fd9d7c0034822901',
  text: `
With the years we lose muscle and answer insulin less. Strength training slows both, at any age.
`,
};
