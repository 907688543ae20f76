/*
 * Carries the liver pâté recipe as one part, including the storage and health advice that belongs
 * to it.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The 8 tablespoons of butter are split: 2 soften the shallots and the other 6 are blended in at
 * the end. The livers must reach 165 °F before the broth is added. The last step also holds the
 * 4-day limit, the pregnancy warning and the weekly amount, so rewording or dropping that step
 * must not lose them.
 */
export const liverPateWithRosemaryAndThyme: RecipeSource = {
  slug: 'liver-pate-with-rosemary-and-thyme',
  uuid: 'aaa6b68d-161f-40c9-aa76-4497205f908e',
  title: 'Liver pâté with rosemary and thyme',
  mealType: 'Condiment',
  published: '2026-02-23T22:42:41.061Z',
  yields: 'Makes 2 cups',
  author: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['1 lb', 'chicken livers, trimmed'],
        ['8 tbsp', 'butter'],
        ['2', 'shallots, chopped'],
        ['2 cloves', 'garlic, chopped'],
        ['1 tsp', 'rosemary, chopped'],
        ['1 tsp', 'thyme leaves'],
        ['¼ cup', 'chicken broth'],
        ['1 tbsp', 'apple cider vinegar'],
        ['¾ tsp', 'salt'],
        ['¼ tsp', 'black pepper'],
      ],
      steps: [
        'Pat the livers dry.',
        'Soften the shallots in 2 tablespoons of butter for 5 minutes, and add garlic and herbs for 1 minute.',
        'Add the livers and cook them for 6 to 8 minutes, until they reach 165 °F.',
        'Pour in the broth and vinegar and let them boil down by half.',
        'Blend everything with the other butter, salt and pepper until it is smooth.',
        'Press it through a sieve if you like it very fine.',
        'Fill a jar and chill it for 3 hours. It keeps for 4 days in the fridge. Leave liver out if you are pregnant or trying for a child: its vitamin A can harm the baby. For everyone else, 2 tablespoons once a week are plenty.',
      ],
    },
  ],
};
