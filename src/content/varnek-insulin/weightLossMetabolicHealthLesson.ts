/*
 * Supplies the film lesson on weight loss, which is grouped with the insulin lessons.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The screen tag is copied unchanged into relatedAppScreens; a lesson without screens gets an
 * empty list there.
 */
export const weightLossMetabolicHealthLesson: ArticleSource = {
  slug: 'varnek-weight-loss-metabolic-health',
  uuid: 'd9bf2f7d-48fe-4bda-8d79-7d599eb91e2a',
  title: 'Weight and metabolic health',
  published: '2024-08-06T18:30:05.694Z',
  date: '2024-05-03 12:00',
  screens: ['MY-DATA-WEIGHT_AVG'],
  film: '0b79e1c0bf9d23d38143c7cf67301e9b32fc42e5f2cb',
  text: `
Losing five to seven percent of a high weight already improves glucose and blood pressure. How much muscle you keep matters as much as the number on the scale.
`,
};
