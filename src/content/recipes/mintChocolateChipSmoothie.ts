/*
 * Holds a mint smoothie with cacao nibs as one part, blended in two stages.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The nibs are left out of the first step by name and get only 5 seconds in the second, so a merge
 * of the two steps would grind them fine and lose the crunch.
 */
export const mintChocolateChipSmoothie: RecipeSource = {
  slug: 'mint-chocolate-chip-smoothie',
  uuid: '10db223c-8821-41af-998c-15ac4ae5e211',
  title: 'Mint chocolate chip smoothie',
  mealType: 'Beverage',
  published: '2025-12-15T21:18:11.196Z',
  zoneScore: '9',
  author: 'Paula Okafor',
  parts: [
    {
      ingredients: [
        ['1 cup', 'unsweetened almond milk'],
        ['1 cup', 'baby spinach'],
        ['½', 'avocado'],
        ['1 scoop', 'unsweetened vanilla protein powder'],
        ['8', 'fresh mint leaves'],
        ['¼ tsp', 'peppermint extract'],
        ['5', 'ice cubes'],
        ['1 tbsp', 'cacao nibs'],
      ],
      steps: [
        'Blend everything but the cacao nibs until it is smooth.',
        'Add the nibs and blend for 5 more seconds, so that they stay crunchy.',
      ],
    },
  ],
};
