/*
 * Puts everyday meals before exceptions and suggests improving the lowest score first, which fits
 * the two screens it names: the average meal score and the zone review.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const mealConsumptionMetabolicHealthLesson: ArticleSource = {
  slug: 'varnek-meal-consumption-metabolic-health',
  uuid: 'd60613be-d4dd-4fce-8122-aabeabe5b01c',
  title: 'Your meals and your health',
  published: '2024-08-06T15:23:36.849Z',
  date: '2024-05-03 12:00',
  screens: ['MY-DATA-MEAL_SCORE_AVG', 'ZONE-REVIEW'],
  film: '44e1be8c850d2085efc8d634bc9fe28164009ad8a512',
  text: `
What you eat every day counts more than what you eat on Sunday. Compare the scores of your usual meals and improve the lowest first.
`,
};
