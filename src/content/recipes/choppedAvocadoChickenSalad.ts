/*
 * Captures a chopped salad in one part, with the dressing whisked first and the softest ingredient
 * added near the end.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * Avocado goes in after the tossing because it would be crushed by it. Amounts such as '½' are
 * text meant for display, and Number('½') gives NaN, so scaling them would need a parser.
 */
export const choppedAvocadoChickenSalad: RecipeSource = {
  slug: 'chopped-avocado-chicken-salad',
  uuid: 'bced56d6-60a7-42b6-a0e2-848f9eeae4ea',
  title: 'Chopped avocado chicken salad',
  mealType: 'Lunch',
  published: '2025-10-27T22:02:21.959Z',
  zoneScore: '9',
  author: 'Paula Okafor',
  parts: [
    {
      ingredients: [
        ['2 cups', 'cooked chicken, chopped'],
        ['1', 'avocado, diced'],
        ['1 head', 'romaine, sliced'],
        ['1 cup', 'cherry tomatoes, halved'],
        ['½', 'cucumber, diced'],
        ['¼', 'red onion, finely chopped'],
        ['2 tbsp', 'olive oil'],
        ['1', 'lime, its juice'],
        ['', 'Cilantro'],
        ['', 'Salt'],
        ['', 'Pepper'],
      ],
      steps: [
        'Whisk oil and lime juice with salt and pepper.',
        'Put romaine, tomatoes, cucumber and onion in a large bowl.',
        'Add the chicken and toss with the dressing.',
        'Fold in the avocado.',
        'Finish with cilantro.',
      ],
    },
  ],
};
