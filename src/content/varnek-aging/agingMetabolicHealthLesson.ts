import type { ArticleSource } from '@/content/writing/articlesOf';

export const agingMetabolicHealthLesson: ArticleSource = {
  slug: 'varnek-aging-metabolic-health',
  title: 'Aging',
  published: '2024-05-03',
  film: '4eca510ca0d7d903ecbec3f90392fd9d7c0034822901',
  text: `
With the years we lose muscle and answer insulin less. Strength training slows both, at any age.
`,
};
