/*
 * Supplies the news item on the larger and quicker food search.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The date lies eight days before publication and places the item among the news; without it,
 * midnight of the publication day would count. The film's picture is
 * food-logging-database-updates-film.jpg.
 */
export const foodLoggingDatabaseUpdates: ArticleSource = {
  slug: 'food-logging-database-updates',
  title: 'Find your food faster',
  published: '2025-03-06',
  date: '2025-02-26 00:00',
  film: '2dd13cc63e8edd00e2a92a0ebc5ef483dcc5e7833ddf',
  hasPoster: true,
  prominence: 'full-screen',
  featureFlag: 'mobile_nutritionix_enabled_for_manual_search_release_20250211',
  text: `
Finding a food takes fewer letters than before.

- The search knows many more foods and packages.
- What you have eaten lately **comes first**.
- Amounts can be given in the units you think in: cups, slices, pieces or grams.

Is something still missing? Create it once under **Custom**, and it is yours from then on.
`,
};
