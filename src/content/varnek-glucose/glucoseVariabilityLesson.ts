import type { ArticleSource } from '@/content/writing/articlesOf';

export const glucoseVariabilityLesson: ArticleSource = {
  slug: 'varnek-glucose-variability',
  title: 'Glucose variability',
  published: '2024-05-03',
  screens: ['MY-DATA-STABILITY_SCORE_AVG'],
  film: 'bfc4a86e90b1162a81259b19cab6e00ee94d34a6bf10',
  text: `
Two people with the same average can have very different days. Gentle waves are better than peaks and valleys.
`,
};
