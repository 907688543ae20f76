import type { ArticleSource } from '@/content/writing/articlesOf';

export const sleepLesson: ArticleSource = {
  slug: 'varnek-sleep',
  title: 'Sleep',
  published: '2024-05-03',
  film: 'fbff818e37abdf350a170684f6f8bd20ae6a89105fff',
  text: `
Seven to nine hours are the cheapest medicine for your metabolism. After a short night the same breakfast rises higher.
`,
};
