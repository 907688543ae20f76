/*
 * Holds a shaken miso vinaigrette as one part, with the oils added after the rest is mixed.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The yield adds up in tablespoons: 5⅓ of olive oil, 4 of miso and vinegar and 1⅓ from the four
 * liquid or grated teaspoons make 10⅔, or ⅔ cup.
 */
export const misoVinaigrette: RecipeSource = {
  slug: 'miso-vinaigrette',
  uuid: '7892eebf-54e4-4611-a058-f6ad70cbe9d4',
  title: 'Miso vinaigrette',
  mealType: 'Condiment',
  published: '2026-01-12T22:38:25.700Z',
  yields: 'Makes ⅔ cup',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['1 tbsp', 'white miso'],
        ['3 tbsp', 'rice vinegar'],
        ['1 tsp', 'Dijon mustard'],
        ['1 tsp', 'ginger, grated'],
        ['1 tsp', 'coconut aminos'],
        ['⅓ cup', 'olive oil'],
        ['1 tsp', 'toasted sesame oil'],
        ['1 tsp', 'sesame seeds'],
      ],
      steps: [
        'Shake the miso, vinegar, mustard, ginger and coconut aminos in a jar.',
        'Add both oils and the sesame seeds and shake until it is creamy.',
      ],
    },
  ],
};
