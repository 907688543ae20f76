/*
 * Keeps a chicken salad and its dressing as two parts, and lets the second part finish the dish.
 * The mixed bowl and the plates of greens stay apart until then.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The greens are left out of the bowl so that they do not go limp under the yogurt dressing. They
 * are shared among 4 plates, 1 cup each, which is the only place the number of servings appears.
 * The last dressing step relies on both the bowl and the plates from the first part.
 */
export const chickenSalad: RecipeSource = {
  slug: 'chicken-salad',
  uuid: '61c2ce36-7249-4108-993a-0dbd1dceb728',
  title: 'Chicken salad',
  mealType: 'Lunch',
  published: '2025-12-15T21:16:50.453Z',
  zoneScore: '8',
  author: 'Noor Haddad',
  parts: [
    {
      name: 'Salad',
      ingredients: [
        ['3 cups', 'cooked chicken breast, diced'],
        ['2 stalks', 'celery, diced'],
        ['½ cup', 'cucumber, diced'],
        ['¼ cup', 'red onion, finely diced'],
        ['½ cup', 'cherry tomatoes, halved'],
        ['¼ cup', 'toasted pecans, chopped'],
        ['2 tbsp', 'parsley, chopped'],
        ['1 tbsp', 'chives, chopped'],
        ['4 cups', 'mixed greens'],
      ],
      steps: ['Mix everything but the greens in a large bowl.', 'Share the greens among 4 plates.'],
    },
    {
      name: 'Dressing',
      ingredients: [
        ['½ cup', 'plain Greek yogurt'],
        ['2 tbsp', 'mayonnaise made with avocado oil'],
        ['1 tbsp', 'lemon juice'],
        ['1 tsp', 'Dijon mustard'],
        ['¼ tsp', 'garlic powder'],
        ['¼ tsp', 'celery seeds'],
        ['¼ tsp', 'salt'],
        ['', 'Black pepper'],
      ],
      steps: [
        'Whisk everything until it is smooth.',
        'Fold the dressing into the chicken and serve it on the greens.',
      ],
    },
  ],
};
