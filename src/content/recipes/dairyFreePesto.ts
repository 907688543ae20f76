/*
 * A basil sauce without cheese, stored as constant data in one part.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The storage limit of 4 days and the reason for it stand inside the last step's text, not in a
 * field of their own. Whoever shortens or splits that step has to keep the warning with it.
 */
export const dairyFreePesto: RecipeSource = {
  slug: 'dairy-free-pesto',
  uuid: '4fc31cb3-9b71-4d60-afa0-20c4a65b565b',
  title: 'Dairy-free pesto',
  mealType: 'Condiment',
  published: '2025-10-20T21:58:05.233Z',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['2 cups', 'basil leaves'],
        ['⅓ cup', 'pine nuts'],
        ['2 tbsp', 'nutritional yeast'],
        ['1 clove', 'garlic'],
        ['1 tbsp', 'lemon juice'],
        ['½ cup', 'olive oil'],
        ['½ tsp', 'salt'],
      ],
      steps: [
        'Toast the pine nuts in a dry pan until they smell sweet.',
        'Grind them with basil, yeast, garlic, lemon and salt.',
        'Let the oil run in while you blend. Keep it in the fridge for up to 4 days, or freeze it: raw garlic in oil can become dangerous when it stands warm.',
      ],
    },
  ],
};
