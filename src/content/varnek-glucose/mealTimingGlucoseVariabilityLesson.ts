/*
 * Explains that the same food tends to raise glucose more late in the day, and shares the
 * stability screen with the lesson on glucose variability.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const mealTimingGlucoseVariabilityLesson: ArticleSource = {
  slug: 'varnek-meal-timing-glucose-variability',
  uuid: 'd4048cfe-9591-4528-9ade-3732205c6ef9',
  title: 'The time of your meals',
  published: '2024-08-06T17:42:54.452Z',
  date: '2024-05-03 12:00',
  screens: ['MY-DATA-STABILITY_SCORE_AVG'],
  film: '5bb0af63bf61433a7c7addc5bedc05c3ad3f3b4cfd1f',
  text: `
The later in the day, the higher most people rise after the same food. An earlier dinner is one of the simplest changes.
`,
};
