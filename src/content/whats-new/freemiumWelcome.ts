import type { ArticleSource } from '@/content/writing/articlesOf';

export const freemiumWelcome: ArticleSource = {
  slug: 'freemium-welcome',
  title: 'Welcome to Tidera',
  published: '2024-05-20',
  film: '5e3dbdf8cdf80b5b4bee5ded813fef878e705d51ea0a',
  prominence: 'full-screen',
  featureFlag: 'freemium-user-welcome',
  text: `
Begin with your next meal: press **+** and take a photo of it.
`,
};
