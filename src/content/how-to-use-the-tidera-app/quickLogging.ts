/*
 * A short guide to logging a meal by photo.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The steps end with saving because the foods are found later, and amounts are corrected then.
 */
export const quickLogging: ArticleSource = {
  slug: 'quick-logging',
  title: 'Log by photo',
  published: '2024-06-05',
  film: '8ebcd83c8a78ae769393543f61cadd1afaf9aa71a90d',
  hasPoster: true,
  text: `
1. Press **+**, then **Photo**.
2. Take a picture of the whole plate from above.
3. Press **Save meal**. That is all.

The foods are found in the background. When the meal says **Needs review**, open it and correct the amounts.
`,
};
