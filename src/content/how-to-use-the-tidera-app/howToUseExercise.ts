/*
 * Explains the exercise minutes, their weekly aim and ways to reach it.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * Pieces of any length count, so five walks of 30 minutes make the 150.
 */
export const howToUseExercise: ArticleSource = {
  slug: 'how-to-use-exercise',
  title: 'Exercise',
  published: '2023-10-03',
  text: `
The minutes of exercise that you logged or imported.

**What it tells**

Active muscles take up glucose during exercise and for hours after it. A good aim is 150 minutes a week, in pieces of any length.

**What helps**

- Walk after meals
- Fix two days for strength
- Connect your watch, and nothing has to be logged
`,
};
