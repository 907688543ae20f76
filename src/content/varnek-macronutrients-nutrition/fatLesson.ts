import type { ArticleSource } from '@/content/writing/articlesOf';

export const fatLesson: ArticleSource = {
  slug: 'varnek-fat',
  title: 'Fat',
  published: '2024-05-03',
  screens: ['MY-DATA-TOTAL_FAT'],
  film: '5b0f87a798eedf96812c8f885584e2e8cf6c537bf7fe',
  text: `
Olive oil, nuts, seeds and fish belong in a healthy diet. Butter, cream and fatty meat are for smaller amounts.
`,
};
