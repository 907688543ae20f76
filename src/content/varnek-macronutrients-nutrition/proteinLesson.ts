import type { ArticleSource } from '@/content/writing/articlesOf';

export const proteinLesson: ArticleSource = {
  slug: 'varnek-protein',
  title: 'Protein',
  published: '2024-05-03',
  screens: ['MY-DATA-TOTAL_PROTEIN'],
  film: '63433a5003da1140209566681d0e08a5818b4f7b1aba',
  text: `
Protein keeps muscles and keeps you full. Spread it over the day and begin at breakfast, where most people have least.
`,
};
