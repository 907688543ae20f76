/*
 * Provides a two-ingredient milk made by steeping, blending and straining.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The lid stays ajar because steam from hot liquid builds pressure in a closed blender. Yields is
 * about ½ cup below the 4 cups of water, as the strained coconut holds some back.
 */
export const coconutMilk: RecipeSource = {
  slug: 'coconut-milk',
  uuid: '2a78f8ef-fc6c-44d1-902e-7a6013e9bd82',
  title: 'Coconut milk',
  mealType: 'Beverage',
  published: '2026-02-16T23:21:21.800Z',
  yields: 'Makes about 3½ cups',
  author: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['2 cups', 'unsweetened shredded coconut'],
        ['4 cups', 'hot water'],
      ],
      steps: [
        'Put both in a blender and wait for 10 minutes.',
        'Blend for 2 minutes with the lid ajar under a towel, so that steam can escape.',
        'Strain through a cloth and press well.',
        'Keep it in the fridge for up to 4 days.',
      ],
    },
  ],
};
