/*
 * Splits a lunch into two named parts, meatballs and sauce, and brings them together near the end
 * of the second.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The sauce steps rely on the baked meatballs, so the parts can't swap places. Rolling 20 balls
 * from 1½ lb of turkey, or 24 oz, puts about 1.2 oz of meat in each. A larger ball needs more than
 * the 15 minutes in the oven and 5 in the sauce, and the 165 °F check at the end catches that.
 */
export const turkeyMeatballsWithMarinara: RecipeSource = {
  slug: 'turkey-meatballs-with-marinara',
  uuid: '6ed33666-56fc-4677-82cd-77226604f4f7',
  title: 'Turkey meatballs with marinara',
  mealType: 'Lunch',
  published: '2026-03-02T23:07:08.283Z',
  parts: [
    {
      name: 'Meatballs',
      ingredients: [
        ['1½ lb', 'ground turkey'],
        ['1', 'large egg'],
        ['⅓ cup', 'almond flour'],
        ['¼ cup', 'grated Parmesan'],
        ['2 cloves', 'garlic, grated'],
        ['¼ cup', 'parsley, chopped'],
        ['½ tsp', 'salt'],
      ],
      steps: [
        'Heat the oven to 400 °F and line a tray.',
        'Mix everything with your hands until it just holds together.',
        'Roll 20 balls with wet hands.',
        'Bake them for 15 minutes.',
      ],
    },
    {
      name: 'Marinara',
      ingredients: [
        ['2 tbsp', 'olive oil'],
        ['1', 'small onion, finely chopped'],
        ['3 cloves', 'garlic, sliced'],
        ['1 can', 'whole tomatoes without salt, 28 oz'],
        ['1 tsp', 'dried oregano'],
        ['½ tsp', 'salt'],
        ['½ cup', 'basil leaves'],
      ],
      steps: [
        'Soften the onion in the oil for 6 minutes and add the garlic for 1 minute.',
        'Crush the tomatoes into the pan with your hands.',
        'Add oregano and salt and simmer for 20 minutes.',
        'Put the meatballs in the sauce and simmer for 5 minutes, until they reach 165 °F.',
        'Stir in the basil and serve.',
      ],
    },
  ],
};
