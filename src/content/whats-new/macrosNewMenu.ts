import type { ArticleSource } from '@/content/writing/articlesOf';

export const macrosNewMenu: ArticleSource = {
  slug: 'macros-new-menu',
  title: 'A quicker way to log',
  published: '2024-09-04',
  film: '34e32e20ebb4399d3e1e86ecaa38ca8d432c2bd2cc58',
  hasPoster: true,
  featureFlag: 'mobile_prioritized_quick_logging_release_20240827',
  text: `
The **+** button now opens with the ways of logging that you use most.

- Photo and description for meals
- Water, exercise and notes one press away

It remembers what you chose last, so that your next log is quicker.
`,
};
