import type { ArticleSource } from '@/content/writing/articlesOf';

export const newQuickLogging: ArticleSource = {
  slug: 'new-quick-logging',
  title: 'Log by photo',
  published: '2024-06-05',
  film: '4478b370683ff645d7c187453df39cbbf9583b30599d',
  prominence: 'full-screen',
  text: `
Take a picture of your plate and go on with your meal. The foods are found in the background.
`,
};
