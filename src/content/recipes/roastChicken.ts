/*
 * Registers a dinner whose actual cooking instructions are on an outside page.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The preparation text speaks of a button, so change it together with hasOutsidePage.
 */
export const roastChicken: RecipeSource = {
  slug: 'roast-chicken',
  uuid: 'f0898889-71fd-42a1-bcdd-aff0565c1134',
  title: 'Roast chicken',
  mealType: 'Dinner',
  published: '2025-02-14T03:36:54.975Z',
  zoneScore: '8',
  yields: 'Makes 4 to 6 servings',
  author: 'Greta Osei',
  preparation: 'The whole recipe is behind the button above',
  hasOutsidePage: true,
  parts: [
    {
      ingredients: [['', 'A whole chicken and what the linked recipe lists']],
      steps: ['Follow the steps of the linked recipe.'],
    },
  ],
};
