/*
 * Supplies the film lesson on foods that are rich in fiber.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * Tenth in its list and so at position 100. Moving it there renumbers it and the lessons that it
 * passes.
 */
export const sourcesOfFiberLesson: ArticleSource = {
  slug: 'varnek-sources-of-fiber',
  uuid: 'd6eb4b51-ca1c-4b4d-8752-d83d79b55045',
  title: 'Where to find fiber',
  published: '2024-08-07T11:50:28.789Z',
  date: '2024-05-03 12:00',
  screens: ['MY-DATA-TOTAL_FIBER'],
  film: '9c920a33956485f1a02157e91996cfc60c8cb87df2ba',
  text: `
Beans, lentils, vegetables, berries, nuts and whole grains have most. Add them over some weeks, with enough water.
`,
};
