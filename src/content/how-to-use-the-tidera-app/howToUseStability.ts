/*
 * A short explanation of the stability score, which runs from 0 to 100.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * What counts as enough readings, 13 hours of data, is given in the detailed article.
 */
export const howToUseStability: ArticleSource = {
  slug: 'how-to-use-stability',
  title: 'Stability score',
  published: '2023-10-03',
  text: `
How steady your glucose was over the day, from 0 to 100.

**What it tells**

The score looks at all hours, not only at meals. It shows on the days of Today once there are enough readings.

**What helps**

- Regular meals
- Good nights
- Fewer sweets between meals
`,
};
