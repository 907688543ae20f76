import type { ArticleSource } from '@/content/writing/articlesOf';

export const loggingRecipes: ArticleSource = {
  slug: 'logging-recipes',
  title: 'Save your recipes',
  published: '2024-10-15',
  prominence: 'silent',
  text: `
Put the foods of a dish together once, and log it with one press from then on. You find your recipes under Custom when you log a meal.
`,
};
