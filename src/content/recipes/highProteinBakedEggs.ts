/*
 * Eggs baked in cottage cheese, as a data object for two people.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The numbers depend on each other: 2 dishes with 2 hollows each make 4 places for the 4 eggs, and
 * one dish is one serving. To scale the recipe, change them together. The oil is for the dishes
 * and does not go into the mix.
 */
export const highProteinBakedEggs: RecipeSource = {
  slug: 'high-protein-baked-eggs',
  uuid: '1f6d733d-c8c4-41aa-8073-94f50e72653c',
  title: 'High-protein baked eggs',
  mealType: 'Breakfast',
  published: '2026-01-12T22:42:08.765Z',
  yields: 'Makes 2 servings',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['1 cup', 'cottage cheese'],
        ['4', 'large eggs'],
        ['1 cup', 'baby spinach, chopped'],
        ['1 tsp', 'olive oil'],
      ],
      steps: [
        'Heat the oven to 375 °F and oil 2 small baking dishes.',
        'Mix the cottage cheese and the spinach.',
        'Share it between the dishes and press 2 hollows into each.',
        'Crack an egg into every hollow.',
        'Bake for 14 to 16 minutes, until the whites are firm. If you are pregnant or your immune system is weak, wait until the yolks are too.',
      ],
    },
  ],
};
