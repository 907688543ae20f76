/*
 * Shows that an average hides the course of a day, which is why this lesson names the stability
 * screen and not the one for averages.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const glucoseVariabilityLesson: ArticleSource = {
  slug: 'varnek-glucose-variability',
  uuid: '423efbc9-442a-4c3a-a5a0-c0e683ff6fb8',
  title: 'Glucose variability',
  published: '2024-08-06T18:00:12.895Z',
  date: '2024-05-03 12:00',
  screens: ['MY-DATA-STABILITY_SCORE_AVG'],
  film: 'bfc4a86e90b1162a81259b19cab6e00ee94d34a6bf10',
  text: `
Two people with the same average can have very different days. Gentle waves are better than peaks and valleys.
`,
};
