import type { ArticleSource } from '@/content/writing/articlesOf';

export const dayReviewWithAiInsights: ArticleSource = {
  slug: '-day-review-with-ai-insights',
  title: 'Your day, reviewed',
  published: '2025-04-22',
  film: 'dcbbc5ae18d800374d1f50e016b8ac42823c7d2dbca3',
  prominence: 'full-screen',
  featureFlag: 'day_review_insights_enabled_release_20250408',
  text: `
At the end of each day a review sums up your glucose, meals and habits, with a short note on **what stood out**.

## What you will find

- How your glucose went, beside your usual days
- The meal that worked best for you, and the one to try differently
- One small idea for tomorrow

Open it from Today, also for days that have passed.
`,
};
