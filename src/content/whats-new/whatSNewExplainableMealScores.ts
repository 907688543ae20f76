import type { ArticleSource } from '@/content/writing/articlesOf';

export const whatSNewExplainableMealScores: ArticleSource = {
  slug: 'what-s-new-explainable-meal-scores',
  title: 'Why your meal got its score',
  published: '2024-03-12',
  film: 'f2e2270c8b6fe71836077dcb6d30d37f221069f9f0e8',
  prominence: 'full-screen',
  text: `
Press a score to see what raised and what lowered it.
`,
};
