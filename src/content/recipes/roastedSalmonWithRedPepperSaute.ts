/*
 * Splits a dinner into three named parts, each with its own ingredients and steps, and joins them
 * on the plate in the last step of the last part.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * Because that final step refers to the salmon and the peppers, the yogurt part has to stay last.
 * Olive oil and salt are listed per part, so the oil adds up to 3 tbsp across two lists. The slug
 * spells the sauté without its accent, which keeps it plain ASCII, while the title keeps it.
 */
export const roastedSalmonWithRedPepperSaute: RecipeSource = {
  slug: 'roasted-salmon-with-red-pepper-saute',
  uuid: '61a99448-fff7-45b8-8993-0679a5163f3d',
  title: 'Roasted salmon with red pepper sauté',
  mealType: 'Dinner',
  published: '2025-10-13T21:15:55.164Z',
  zoneScore: '9',
  yields: 'Makes 4 servings',
  author: 'Marco Lindqvist',
  parts: [
    {
      name: 'Salmon',
      ingredients: [
        ['4', 'salmon fillets, 6 oz each'],
        ['1 tbsp', 'olive oil'],
        ['½ tsp', 'smoked paprika'],
        ['½ tsp', 'salt'],
      ],
      steps: [
        'Heat the oven to 400 °F and rub the salmon with oil, paprika and salt.',
        'Roast it for 12 to 14 minutes, until it flakes with a fork.',
      ],
    },
    {
      name: 'Red pepper sauté',
      ingredients: [
        ['2 tbsp', 'olive oil'],
        ['3', 'red bell peppers, sliced'],
        ['1', 'red onion, sliced'],
        ['2 cloves', 'garlic, sliced'],
        ['1 tbsp', 'capers'],
        ['1 tbsp', 'sherry vinegar'],
      ],
      steps: [
        'Fry peppers and onion in the oil over medium heat for 12 minutes, until they are soft.',
        'Add garlic and capers for 2 minutes, and stir in the vinegar.',
      ],
    },
    {
      name: 'Herb yogurt',
      ingredients: [
        ['½ cup', 'plain Greek yogurt'],
        ['2 tbsp', 'parsley, chopped'],
        ['1 tbsp', 'lemon juice'],
        ['¼ tsp', 'salt'],
      ],
      steps: ['Stir everything together.', 'Serve the salmon on the peppers, with a spoon of yogurt.'],
    },
  ],
};
