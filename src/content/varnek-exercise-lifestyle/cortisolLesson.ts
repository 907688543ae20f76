import type { ArticleSource } from '@/content/writing/articlesOf';

export const cortisolLesson: ArticleSource = {
  slug: 'varnek-cortisol',
  title: 'Cortisol',
  published: '2024-05-03',
  screens: ['MY-DATA-MINDFUL_MINUTES'],
  film: 'eaf1881b6298b4b471745ad95a7845e9b3944a9681df',
  text: `
It wakes you up in the morning and lifts glucose with it. Under lasting stress it stays up, and glucose does too.
`,
};
