/*
 * A strained seed drink, kept as one data object.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The 4½ cups of water go in as two lots: 3 cups with the seeds, then the other 1½ with the
 * vanilla. Straining holds some back, hence 4 cups in yields. The tag 'Snacks' beside the mealType
 * 'Beverage' shows that tags need not repeat the meal type.
 */
export const flaxMilk: RecipeSource = {
  slug: 'flax-milk',
  uuid: '1469f1aa-b7d6-4de5-99ed-dbfd83cc1d60',
  title: 'Flax milk',
  mealType: 'Beverage',
  published: '2025-12-01T22:13:27.756Z',
  zoneScore: '10',
  yields: 'Makes 4 cups',
  author: 'Ines Varga',
  tags: ['Snacks'],
  film: '2bdf110136d4faa0a788959df3d1560d0bc565b234b4',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['⅓ cup', 'flaxseeds'],
        ['4½ cups', 'water'],
        ['1 tsp', 'vanilla extract'],
      ],
      steps: [
        'Put the seeds and 3 cups of the water in a blender.',
        'Blend on high for a minute.',
        'Wait for 10 minutes while it thickens.',
        'Add the rest of the water and the vanilla, and blend again.',
        'Strain through a fine sieve.',
        'Keep it in the fridge for up to 5 days.',
      ],
    },
  ],
};
