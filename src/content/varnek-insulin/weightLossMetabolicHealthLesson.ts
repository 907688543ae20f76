import type { ArticleSource } from '@/content/writing/articlesOf';

export const weightLossMetabolicHealthLesson: ArticleSource = {
  slug: 'varnek-weight-loss-metabolic-health',
  title: 'Weight and metabolic health',
  published: '2024-05-03',
  screens: ['MY-DATA-WEIGHT_AVG'],
  film: '0b79e1c0bf9d23d38143c7cf67301e9b32fc42e5f2cb',
  text: `
Losing five to seven percent of a high weight already improves glucose and blood pressure. How much muscle you keep matters as much as the number on the scale.
`,
};
