/*
 * Supplies the news item on looking back over a whole day.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * Eighth in the news list, which gives it position 80.
 */
export const newDayReview: ArticleSource = {
  slug: 'new-day-review',
  title: 'The day review',
  published: '2024-11-12',
  prominence: 'silent',
  text: `
See a whole day at a glance: your glucose, your meals, your energy and your habits.

- Go to **any day** that has passed with the arrows beside the date.
- Put the parts in the order that you like.
`,
};
