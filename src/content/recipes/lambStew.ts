/*
 * Holds a one-pot lamb stew as a single part, whose steps build on what the step before left in
 * the pot.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The turnips go in late and simmer for 40 minutes, while the lamb gets 1 hour plus those 40, or
 * 100 minutes in all. The browned meat is taken out so that the vegetables can soften in the same
 * pot. Rosemary and bay leaves go in whole and come out at the end.
 */
export const lambStew: RecipeSource = {
  slug: 'lamb-stew',
  uuid: '8277eae2-21c9-4e46-8b6a-5cd7a9f0232e',
  title: 'Lamb stew',
  mealType: 'Dinner',
  published: '2026-04-06T23:12:22.955Z',
  yields: 'Makes 6 servings',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['2 lb', 'lamb shoulder, in 1½-inch cubes'],
        ['1 tsp', 'salt'],
        ['2 tbsp', 'olive oil'],
        ['1', 'onion, chopped'],
        ['2', 'carrots, in thick slices'],
        ['2 stalks', 'celery, sliced'],
        ['4 cloves', 'garlic, chopped'],
        ['2 tbsp', 'tomato paste'],
        ['3 cups', 'low-salt beef broth'],
        ['1 can', 'diced tomatoes, 14 oz'],
        ['2 sprigs', 'rosemary'],
        ['2', 'bay leaves'],
        ['3 cups', 'turnips, in 1-inch cubes'],
      ],
      steps: [
        'Salt the lamb and brown it in the oil in two batches. Take it out.',
        'Soften the onion, carrots and celery in the same pot for 6 minutes. Stir in garlic and tomato paste for 1 minute.',
        'Add the lamb, broth, tomatoes, rosemary and bay leaves. Cover and simmer for 1 hour.',
        'Add the turnips and simmer for 40 more minutes, until the lamb is tender. Take out rosemary and bay leaves.',
      ],
    },
  ],
};
