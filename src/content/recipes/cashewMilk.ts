/*
 * Covers a blended nut milk in one part, most of whose time is soaking.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The 4 cups of water are for blending only; the soaking water is extra and is drained off, so it
 * does not count towards the 4 cups in yields. Soaking softens the nuts enough to blend smoothly.
 */
export const cashewMilk: RecipeSource = {
  slug: 'cashew-milk',
  uuid: 'e071d806-695c-4a1c-9dec-69e6617aa90a',
  title: 'Cashew milk',
  mealType: 'Beverage',
  published: '2025-10-13T21:16:41.074Z',
  zoneScore: '1',
  yields: 'Makes 4 cups',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['1 cup', 'raw cashews'],
        ['4 cups', 'water, and more to soak'],
        ['1 pinch', 'salt'],
      ],
      steps: [
        'Cover the cashews with water.',
        'Soak them for 4 hours or overnight.',
        'Drain and rinse.',
        'Put them in a blender with 4 cups of fresh water and the salt.',
        'Blend on high for 2 minutes.',
        'Strain if you like it very smooth.',
        'Keep it in the fridge for up to 4 days, and shake before use.',
      ],
    },
  ],
};
