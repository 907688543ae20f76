/*
 * Holds the lesson on cortisol, from its morning rise to lasting stress, and ties it to the data
 * screen for mindful minutes.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const cortisolLesson: ArticleSource = {
  slug: 'varnek-cortisol',
  uuid: '010e7df7-57bb-4818-bfe9-3de85d6e6688',
  title: 'Cortisol',
  published: '2024-08-07T13:41:33.880Z',
  date: '2024-05-02 12:00',
  screens: ['MY-DATA-MINDFUL_MINUTES'],
  film: 'eaf1881b6298b4b471745ad95a7845e9b3944a9681df',
  text: `
It wakes you up in the morning and lifts glucose with it. Under lasting stress it stays up, and glucose does too.
`,
};
