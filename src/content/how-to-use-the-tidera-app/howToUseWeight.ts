/*
 * Explains the weight figure and why the trend matters more than a single day.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The fixed time of day makes weighings comparable, since water alone moves the figure.
 */
export const howToUseWeight: ArticleSource = {
  slug: 'how-to-use-weight',
  title: 'Weight',
  published: '2023-10-03',
  text: `
Your weight from your scale, your phone's health app or your own logs.

**What it tells**

Water moves your weight by a few pounds from day to day. The trend over weeks is what counts.

**What helps**

- Weigh yourself at the same time of day
- Enough protein, so that you lose fat and keep muscle
`,
};
