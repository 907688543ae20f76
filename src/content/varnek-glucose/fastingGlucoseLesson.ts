/*
 * Explains what glucose before breakfast says about the night, and advises the mean of a week over
 * one morning, in keeping with the averaged screen it names.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const fastingGlucoseLesson: ArticleSource = {
  slug: 'varnek-fasting-glucose',
  uuid: '66a3d075-f61b-4d46-a554-b9ae5d03290e',
  title: 'Fasting glucose',
  published: '2024-08-06T15:42:35.143Z',
  date: '2024-05-03 12:00',
  screens: ['MY-DATA-WAKING_GLUCOSE_AVG'],
  film: '843204679584efa86a0af86b1035a13111690cbb83ca',
  hasPoster: true,
  text: `
Your glucose before breakfast shows how well liver and insulin keep balance overnight. Look at the mean of a week, not at one morning.
`,
};
