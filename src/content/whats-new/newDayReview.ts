import type { ArticleSource } from '@/content/writing/articlesOf';

export const newDayReview: ArticleSource = {
  slug: 'new-day-review',
  title: 'The day review',
  published: '2024-11-12',
  prominence: 'silent',
  text: `
See a whole day at a glance, and put its parts in the order that you like.
`,
};
