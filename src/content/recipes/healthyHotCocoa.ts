/*
 * A cup of cocoa as static data, made in one small pan.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The milk is split: 2 tablespoons make a smooth paste with the cocoa, and the other 14 of the 16
 * in a cup are warmed. Cocoa stirred straight into hot milk tends to clump.
 */
export const healthyHotCocoa: RecipeSource = {
  slug: 'healthy-hot-cocoa',
  uuid: '3cd085e3-8cba-4adb-b3c7-141b5ea3faea',
  title: 'Hot cocoa',
  mealType: 'Beverage',
  published: '2026-03-30T22:25:00.155Z',
  yields: 'Makes 1 cup',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['1 cup', 'unsweetened almond or coconut milk'],
        ['1½ tbsp', 'unsweetened cocoa powder'],
        ['1 tsp', 'granulated monk fruit sweetener'],
      ],
      steps: [
        'Whisk cocoa and sweetener with 2 tablespoons of the milk until there are no lumps.',
        'Warm the other milk in a small pan until it steams.',
        'Whisk in the cocoa.',
        'Keep it just below a boil for 1 minute.',
        'Froth it with a whisk and pour it into a cup.',
      ],
    },
  ],
};
