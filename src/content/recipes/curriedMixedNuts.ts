/*
 * A roasted nut snack as a constant object, with one part and five short steps.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * Neither yields nor guide is set, so code that shows a recipe can't count on them. Oil and spices
 * are mixed first so that 1 tbsp of oil spreads over all 3 cups of nuts (1 + 1 + 1).
 */
export const curriedMixedNuts: RecipeSource = {
  slug: 'curried-mixed-nuts',
  uuid: 'e3129da7-65dc-426f-b233-d73ab613edea',
  title: 'Curried mixed nuts',
  mealType: 'Snack',
  published: '2026-02-16T23:22:45.467Z',
  author: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['1 cup', 'almonds'],
        ['1 cup', 'cashews'],
        ['1 cup', 'pecans'],
        ['1 tbsp', 'olive oil'],
        ['2 tsp', 'curry powder'],
        ['½ tsp', 'salt'],
        ['1 pinch', 'cayenne pepper'],
      ],
      steps: [
        'Heat the oven to 325 °F.',
        'Mix oil and spices in a bowl.',
        'Toss the nuts in it.',
        'Roast them on a lined tray for 15 minutes and stir once.',
        'Let them cool; they turn crisp.',
      ],
    },
  ],
};
