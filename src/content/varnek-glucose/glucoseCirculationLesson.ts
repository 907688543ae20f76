/*
 * Gives a sense of scale for glucose in the blood, about a teaspoon in all, and names insulin and
 * the liver as its keepers.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const glucoseCirculationLesson: ArticleSource = {
  slug: 'varnek-glucose-circulation',
  uuid: '720c05b0-2d5d-4189-8250-78a2481c21cc',
  title: 'How glucose travels',
  published: '2024-08-06T17:56:38.712Z',
  date: '2024-05-03 12:00',
  film: '67265ba7ceacff4bc2a8134eefc95d50ad6938007f82',
  text: `
In all of your blood there is only about a teaspoon of glucose at any time. Insulin and the liver keep it there, within narrow bounds.
`,
};
