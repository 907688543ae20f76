import type { ArticleSource } from '@/content/writing/articlesOf';

export const foodLoggingDatabaseUpdates: ArticleSource = {
  slug: 'food-logging-database-updates',
  title: 'Find your food faster',
  published: '2025-02-26',
  film: '2dd13cc63e8edd00e2a92a0ebc5ef483dcc5e7833ddf',
  prominence: 'full-screen',
  featureFlag: 'mobile_nutritionix_enabled_for_manual_search_release_20250211',
  text: `
The search knows many more foods and packages, and puts what you eat often first.
`,
};
