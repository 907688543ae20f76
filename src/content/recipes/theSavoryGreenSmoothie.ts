/*
 * Describes a blended drink for one as plain data.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * Everything goes into the blender at once, so the order of the list doesn't matter. steps stays
 * an array even with one entry, the same shape as in longer recipes.
 */
export const theSavoryGreenSmoothie: RecipeSource = {
  slug: 'the-savory-green-smoothie',
  uuid: 'a188b501-af7c-470e-ac22-63316794293a',
  title: 'The savory green smoothie',
  mealType: 'Beverage',
  published: '2026-01-05T21:00:55.687Z',
  zoneScore: '10',
  yields: 'Makes 1 large glass',
  guide: 'Noor Haddad',
  parts: [
    {
      ingredients: [
        ['½', 'cucumber'],
        ['1 cup', 'baby spinach'],
        ['½', 'avocado'],
        ['1 stalk', 'celery'],
        ['½ cup', 'plain kefir'],
        ['½ cup', 'cold water'],
        ['2 tbsp', 'lemon juice'],
        ['5', 'basil leaves'],
        ['¼ tsp', 'salt'],
        ['4', 'ice cubes'],
      ],
      steps: ['Blend everything for 1 minute until it is smooth.'],
    },
  ],
};
