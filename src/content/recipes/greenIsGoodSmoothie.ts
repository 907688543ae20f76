/*
 * A green drink for one person as plain data.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * Even a single instruction is kept in an array, so code can loop over steps here just as it does
 * for longer recipes. "Everything" includes the ice, so nothing is held back.
 */
export const greenIsGoodSmoothie: RecipeSource = {
  slug: 'green-is-good-smoothie',
  uuid: 'bbc09c23-05a3-4fbb-abab-5771ffe1f744',
  title: 'Green is good smoothie',
  mealType: 'Beverage',
  published: '2026-04-13T23:28:00.269Z',
  zoneScore: '9',
  yields: 'Makes 1 serving',
  author: 'Team Tidera',
  parts: [
    {
      ingredients: [
        ['1 cup', 'spinach'],
        ['½', 'avocado'],
        ['½', 'green apple'],
        ['½', 'cucumber'],
        ['1 scoop', 'plain protein powder'],
        ['1 tbsp', 'lemon juice'],
        ['1 cup', 'water'],
        ['½ cup', 'ice'],
      ],
      steps: ['Blend everything until smooth.'],
    },
  ],
};
