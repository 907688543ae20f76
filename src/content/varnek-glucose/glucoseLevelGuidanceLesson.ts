/*
 * Gives 70 to 140 mg/dL as the aim for most of the day without diabetes; the article on normal
 * glucose uses the same two outer numbers.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const glucoseLevelGuidanceLesson: ArticleSource = {
  slug: 'varnek-glucose-level-guidance',
  uuid: 'ae912afa-3433-4f5f-94f4-721509eef737',
  title: 'Which glucose levels to aim for',
  published: '2024-08-06T15:54:52.432Z',
  date: '2024-05-03 12:00',
  screens: ['MY-DATA-GLUCOSE_AVG'],
  film: '3557b560ad9ce6c3f064d8fac3cbb27c4daa4c536b94',
  text: `
Between 70 and 140 mg/dL for most of the day is a good aim without diabetes. Short times outside are no cause for worry.
`,
};
