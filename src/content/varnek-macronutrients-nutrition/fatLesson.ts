/*
 * Supplies the film lesson on which fats to prefer.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * It has the same screen tag as the lesson on fat and glucose, so that screen is tied to both.
 */
export const fatLesson: ArticleSource = {
  slug: 'varnek-fat',
  uuid: '3700e31c-2d31-4e1d-a61c-d30f69fb9157',
  title: 'Fat',
  published: '2024-08-07T12:19:26.966Z',
  date: '2024-05-03 12:00',
  screens: ['MY-DATA-TOTAL_FAT'],
  film: '5b0f87a798eedf96812c8f885584e2e8cf6c537bf7fe',
  text: `
Olive oil, nuts, seeds and fish belong in a healthy diet. Butter, cream and fatty meat are for smaller amounts.
`,
};
