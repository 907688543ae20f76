/*
 * Supplies the news item on the notable traits shown for each food.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * Both prominence and featureFlag are typed as plain strings, so the compiler does not notice a
 * misspelt one.
 */
export const foodAttributesAndInsights: ArticleSource = {
  slug: 'food-attributes-and-insights',
  title: 'See what is good in your food',
  published: '2025-04-29',
  film: '3c85b8b5b399651b91040fc9410950827eae8de9ff86',
  prominence: 'full-screen',
  featureFlag: 'mobile_food_evaluations_enabled_release_20250407',
  text: `
Each food now shows **what stands out about it**.

- Much protein or fiber is named, and so is added sugar.
- Its ingredients are listed, where they are known.

Open a meal and press one of its foods to see them.
`,
};
