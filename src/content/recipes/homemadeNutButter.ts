/*
 * Supplies the nut butter recipe as plain data; the import is a type only, so nothing is loaded
 * for it at runtime.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * Crumbs and a ball are stages on the way to butter, so the 8 to 12 minutes of blending must not
 * end there.
 */
export const homemadeNutButter: RecipeSource = {
  slug: 'homemade-nut-butter',
  uuid: '159522ae-8366-4adb-b8ed-1917fe361cf0',
  title: 'Homemade nut butter',
  mealType: 'Condiment',
  published: '2026-02-23T22:40:03.243Z',
  author: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['3 cups', 'almonds, cashews or pecans'],
        ['¼ tsp', 'salt'],
      ],
      steps: [
        'Roast the nuts at 325 °F for 10 minutes, and let them cool a little.',
        'Blend them in a food processor for 8 to 12 minutes. They turn to crumbs, then to a ball, then to butter: scrape down the sides and keep going.',
        'Blend in the salt and fill a jar. It keeps for a month in the fridge.',
      ],
    },
  ],
};
