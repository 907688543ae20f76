/*
 * A chickpea dip as static data in one part.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * Tahini, lemon juice and garlic are blended alone first, until pale. "Everything else" in the
 * last step then means the chickpeas, olive oil, ice water, cumin and salt, so an ingredient added
 * to the list lands in that step by default.
 */
export const garlicHummus: RecipeSource = {
  slug: 'garlic-hummus',
  uuid: 'dc3870bf-0bf4-4ed1-bb21-015185753ba8',
  title: 'Garlic hummus',
  mealType: 'Snack',
  published: '2025-11-24T20:54:23.466Z',
  zoneScore: '1',
  yields: 'Makes 2 cups',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['1 can', 'chickpeas'],
        ['⅓ cup', 'tahini'],
        ['3 tbsp', 'lemon juice'],
        ['2 cloves', 'garlic'],
        ['2 tbsp', 'olive oil'],
        ['3 tbsp', 'ice water'],
        ['½ tsp', 'cumin'],
        ['½ tsp', 'salt'],
      ],
      steps: [
        'Drain and rinse the chickpeas.',
        'Blend tahini, lemon juice and garlic until pale.',
        'Add everything else and blend for 3 minutes until creamy.',
      ],
    },
  ],
};
