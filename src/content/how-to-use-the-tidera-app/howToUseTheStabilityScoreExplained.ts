/*
 * Tells what goes into the stability score, how to read it and when it is absent.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The bands meet without a gap for whole numbers: 80 is steady, 79 has some larger swings, 59 has
 * many or long ones.
 */
export const howToUseTheStabilityScoreExplained: ArticleSource = {
  slug: 'how-to-use-the-stability-score-explained',
  title: 'The stability score explained',
  published: '2023-10-30',
  screens: ['MY-DATA-STABILITY_SCORE_AVG'],
  text: `
Your glucose is never flat, nor should it be. The stability score tells how gently it moves.

## What goes in

- How far your readings lie from one another
- How much time you spend high or low

## How to read it

- **80 and more**: steady
- **60 to 79**: some larger swings
- **Below 60**: many or long ones

It needs 13 hours of data in a day. A day with less shows no score.
`,
};
