/*
 * Introduces glucose as a fuel and makes steadiness the aim, not the lowest value; it shares its
 * data screen with the lesson on target levels.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const glucoseLesson: ArticleSource = {
  slug: 'varnek-glucose',
  uuid: '28dbad5b-3954-47d4-8df8-14648c890cfa',
  title: 'Glucose',
  published: '2024-08-06T18:19:35.780Z',
  date: '2024-05-03 12:00',
  screens: ['MY-DATA-GLUCOSE_AVG'],
  film: 'ef3e1205fe3ad5d0d6ffafb87a1e5b0a555e16979305',
  text: `
It is the main fuel of your brain and a quick one for your muscles. Health is a matter of how steadily it flows, not of having as little as possible.
`,
};
