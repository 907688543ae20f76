/*
 * Describes a packed cold lunch for one person as plain data; its steps assemble ready-made food.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The eggs are listed as already boiled, so no step cooks them. The last step carries advice for
 * people who should avoid sliced deli meat: keep it while the turkey is listed.
 */
export const snackLunch: RecipeSource = {
  slug: 'snack-lunch',
  uuid: '092e0aa6-9f72-4d88-acab-56caeb9279be',
  title: 'Snack lunch',
  mealType: 'Lunch',
  published: '2025-12-15T21:19:00.175Z',
  zoneScore: '10',
  yields: 'Makes 1 lunch',
  author: 'Paula Okafor',
  guide: 'Noor Haddad',
  parts: [
    {
      ingredients: [
        ['2', 'hard-boiled eggs'],
        ['3 slices', 'low-salt roast turkey'],
        ['1 oz', 'cheddar, in cubes'],
        ['¼ cup', 'hummus'],
        ['1 cup', 'cucumber, bell pepper and radishes, sliced'],
        ['½ cup', 'berries'],
        ['2 tbsp', 'almonds'],
      ],
      steps: [
        'Halve the eggs and roll up the turkey.',
        'Put the hummus in a small cup.',
        'Lay everything side by side in a lunch box.',
        'Keep it cold until you eat, and begin with the vegetables. If you are pregnant or your immune system is weak, take chicken that you cooked yourself instead of sliced turkey.',
      ],
    },
  ],
};
