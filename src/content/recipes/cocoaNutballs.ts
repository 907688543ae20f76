/*
 * Offers a small no-bake snack with just the core fields and one unnamed part.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The stones come out before blending, after the soak has softened the dates. Grinding the walnuts
 * first gives an even dough. The batch of 10 balls is stated only in the steps.
 */
export const cocoaNutballs: RecipeSource = {
  slug: 'cocoa-nutballs',
  uuid: 'f5acca4a-3436-42e4-9d7b-506d21d8c1d7',
  title: 'Cocoa nutballs',
  mealType: 'Snack',
  published: '2026-01-05T20:59:56.432Z',
  parts: [
    {
      ingredients: [
        ['1 cup', 'walnuts'],
        ['4', 'soft dates'],
        ['2 tbsp', 'cocoa powder'],
        ['1 tbsp', 'coconut oil'],
        ['', 'Shredded coconut, to roll'],
      ],
      steps: [
        'Soak the dates in warm water for 10 minutes, drain them and take out the stones.',
        'Grind the walnuts.',
        'Add dates, cocoa and oil, and blend to a dough.',
        'Roll into 10 balls.',
        'Turn them in coconut and chill.',
      ],
    },
  ],
};
