/*
 * Supplies the news item on the daily summary with its short notes on glucose.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The hyphen in front belongs to the slug and so to the picture name,
 * -day-review-with-ai-insights.jpg. Removing it would also change the derived content id.
 */
export const dayReviewWithAiInsights: ArticleSource = {
  slug: '-day-review-with-ai-insights',
  title: 'Your day, reviewed',
  published: '2025-04-22',
  film: 'dcbbc5ae18d800374d1f50e016b8ac42823c7d2dbca3',
  prominence: 'full-screen',
  featureFlag: 'day_review_insights_enabled_release_20250408',
  text: `
A review sums up the glucose, meals and habits of a day, with a short note on **how steady your glucose was**.

## What you will find

- The numbers of the day, beside those of the week before
- Your meals in the order of the day, and the spikes between them
- What each number means, and one thing to try

Open it from Today, also for days that have passed.
`,
};
