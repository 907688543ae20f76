/*
 * Explains the step count and why steps after meals are worth most.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The 8,000 also appears as a sample target in the habit loops article.
 */
export const howToUseSteps: ArticleSource = {
  slug: 'how-to-use-steps',
  title: 'Steps',
  published: '2023-10-03',
  text: `
The steps that your phone or watch counted.

**What it tells**

The benefit grows with every thousand steps and flattens at about 8,000 a day. Steps after meals help glucose most.

**What helps**

- Get off one stop earlier
- Take your calls while you walk
`,
};
