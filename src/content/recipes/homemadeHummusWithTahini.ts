/*
 * Holds the hummus recipe as one typed constant: a single unnamed part pairs each amount with its
 * item and lists the steps in cooking order.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * Amounts are strings, because values such as '½ tsp' and '1 can' are not plain numbers. Garlic,
 * lemon juice and salt stand for 5 minutes before the tahini goes in, and the olive oil is kept
 * for serving.
 */
export const homemadeHummusWithTahini: RecipeSource = {
  slug: 'homemade-hummus-with-tahini',
  uuid: 'b0921c89-236f-4d7d-8f4f-99bd9fe181ba',
  title: 'Homemade hummus with tahini',
  mealType: 'Snack',
  published: '2026-02-09T23:41:09.716Z',
  zoneScore: '9',
  author: 'Paula Okafor',
  parts: [
    {
      ingredients: [
        ['1 can', 'chickpeas, drained and rinsed'],
        ['½ tsp', 'baking soda'],
        ['⅓ cup', 'tahini'],
        ['3 tbsp', 'lemon juice'],
        ['1 clove', 'garlic'],
        ['3 tbsp', 'ice water'],
        ['½ tsp', 'salt'],
        ['1 tbsp', 'olive oil, to serve'],
      ],
      steps: [
        'Boil the chickpeas with the baking soda in plenty of water for 15 minutes, until they fall apart.',
        'Drain and rinse them.',
        'Blend the garlic, lemon juice and salt, and let them stand for 5 minutes.',
        'Blend in the tahini, then the ice water, until it is pale.',
        'Add the chickpeas and blend for 3 minutes. Serve the hummus with olive oil.',
      ],
    },
  ],
};
