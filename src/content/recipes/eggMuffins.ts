/*
 * Baked egg cups described as data, from oiling the tin to keeping the leftovers.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * zoneScore is text, not a number: compared as strings, '10' sorts before '8', so it needs
 * converting before any ranking. The vegetables go in before the eggs are poured, which gives the
 * cups a similar share.
 */
export const eggMuffins: RecipeSource = {
  slug: 'egg-muffins',
  uuid: '4089ab76-5649-4b23-aa71-e50e2df8057b',
  title: 'Egg muffins',
  mealType: 'Breakfast',
  published: '2025-12-15T21:16:31.029Z',
  zoneScore: '10',
  author: 'Noor Haddad',
  parts: [
    {
      ingredients: [
        ['8', 'eggs'],
        ['¼ cup', 'milk'],
        ['1 cup', 'spinach, chopped'],
        ['½', 'red bell pepper, diced'],
        ['½ cup', 'feta, crumbled'],
        ['½ tsp', 'salt'],
        ['1 tsp', 'olive oil'],
      ],
      steps: [
        'Heat the oven to 350 °F.',
        'Oil a muffin tin.',
        'Share spinach and pepper among the cups.',
        'Whisk eggs, milk and salt.',
        'Pour them over the vegetables.',
        'Top with feta.',
        'Bake for 20 minutes, until they are firm.',
        'Eat them warm, or keep them in the fridge for up to 3 days.',
      ],
    },
  ],
};
