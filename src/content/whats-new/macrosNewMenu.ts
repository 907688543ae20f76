/*
 * Supplies the news item on the menu behind the plus button.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * With hasPoster set, two pictures are named: macros-new-menu.jpg for the article and
 * macros-new-menu-film.jpg for the film.
 */
export const macrosNewMenu: ArticleSource = {
  slug: 'macros-new-menu',
  title: 'A quicker way to log',
  published: '2024-09-04',
  film: '34e32e20ebb4399d3e1e86ecaa38ca8d432c2bd2cc58',
  hasPoster: true,
  featureFlag: 'mobile_prioritized_quick_logging_release_20240827',
  text: `
The **+** button now opens all ways of logging at once.

- Description and photo for a quick meal
- Recent meals, barcodes, the search and your own foods
- Exercise, lifestyle and notes, one press away
`,
};
