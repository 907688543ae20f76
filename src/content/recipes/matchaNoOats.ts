/*
 * Describes an overnight breakfast of seeds and matcha as a constant with one part.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The cup of milk is used in two goes: 2 tablespoons, warmed, loosen the matcha, and the other 14
 * follow. Stirring again after 10 minutes breaks up chia seeds that have clumped, before the long
 * chill sets the mix.
 */
export const matchaNoOats: RecipeSource = {
  slug: 'matcha-no-oats',
  uuid: 'e58cac84-719e-4506-9953-0fdeed99aae7',
  title: 'Matcha “no oats”',
  mealType: 'Breakfast',
  published: '2025-02-14T03:32:56.115Z',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['¼ cup', 'hemp hearts'],
        ['2 tbsp', 'chia seeds'],
        ['2 tbsp', 'unsweetened shredded coconut'],
        ['1 tsp', 'matcha'],
        ['1 cup', 'unsweetened coconut or almond milk'],
        ['½ tsp', 'vanilla extract'],
      ],
      steps: [
        'Whisk the matcha with 2 tablespoons of warm milk until there are no lumps.',
        'Add the other milk and the vanilla.',
        'Stir in the hemp hearts, chia seeds and coconut.',
        'Wait for 10 minutes and stir again.',
        'Cover and chill overnight.',
        'Stir, and add a splash of milk if it is too thick.',
      ],
    },
  ],
};
