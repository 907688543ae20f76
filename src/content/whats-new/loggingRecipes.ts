/*
 * Supplies the news item on recipes that are logged by the serving.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * There is no film, so the video list is empty, and the picture logging-recipes.jpg is the only
 * one named.
 */
export const loggingRecipes: ArticleSource = {
  slug: 'logging-recipes',
  title: 'Save your recipes',
  published: '2024-10-15',
  prominence: 'silent',
  text: `
A dish that you cook again and again need not be logged food by food.

1. When you log a meal, open **Custom** and create a recipe.
2. Add its foods and say how many servings they make.
3. From then on, log a serving with **one press**.

Change the recipe whenever you like. Meals that you have logged before stay as they were.
`,
};
