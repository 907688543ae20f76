/*
 * Supplies the news item on what raises or lowers a meal's score.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * Three news items share this publication day, among them the one on macro logging. Their dates
 * differ, and so keep them in a definite order.
 */
export const whatSNewExplainableMealScores: ArticleSource = {
  slug: 'what-s-new-explainable-meal-scores',
  title: 'Why your meal got its score',
  published: '2024-04-17',
  date: '2024-03-12 00:00',
  film: 'f2e2270c8b6fe71836077dcb6d30d37f221069f9f0e8',
  hasPoster: true,
  prominence: 'full-screen',
  text: `
Open a meal with a score, then its glucose response, to see **what raised and what lowered it**.

- How high your glucose rose after the meal
- How fast it rose
- How long it stayed up

A low score for a meal that you love? Try it with a walk afterwards, or with the vegetables first, and compare.
`,
};
