/*
 * A bowl meal split into three named parts that build on each other in array order: the chicken is
 * fried and set aside, the vegetables follow in the same pan, and the last part puts it all
 * together.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * Reordering the parts would break the text, since "the same pan" refers back to the chicken.
 * Olive oil is listed in two parts, 1 tbsp in each, so a joint shopping list needs 2 tbsp. With no
 * yields set, the number of servings shows up just in the last part, as 4 bowls.
 */
export const fajitaBowl: RecipeSource = {
  slug: 'fajita-bowl',
  uuid: '584c5b26-7129-46c0-a8be-64486c246c60',
  title: 'Fajita bowl',
  mealType: 'Dinner',
  published: '2025-12-08T21:28:39.540Z',
  zoneScore: '10',
  author: 'Paula Okafor',
  parts: [
    {
      name: 'Chicken',
      ingredients: [
        ['1 lb', 'chicken thighs, in strips'],
        ['1 tbsp', 'olive oil'],
        ['1 tsp', 'chili powder'],
        ['1 tsp', 'cumin'],
        ['½ tsp', 'salt'],
      ],
      steps: [
        'Toss the chicken with oil and spices.',
        'Fry it over high heat for 8 minutes, until it reaches 165 °F.',
        'Set it aside.',
      ],
    },
    {
      name: 'Vegetables',
      ingredients: [
        ['2', 'bell peppers, sliced'],
        ['1', 'onion, sliced'],
        ['1 tbsp', 'olive oil'],
        ['1 clove', 'garlic, chopped'],
      ],
      steps: ['Fry peppers and onion in the same pan for 6 minutes.', 'Add the garlic for one more minute.'],
    },
    {
      name: 'Bowl',
      ingredients: [
        ['2 cups', 'cauliflower rice'],
        ['1 cup', 'black beans'],
        ['1', 'avocado, sliced'],
        ['½ cup', 'salsa'],
        ['¼ cup', 'plain Greek yogurt'],
        ['1', 'lime'],
        ['', 'Cilantro'],
      ],
      steps: [
        'Warm the cauliflower rice and the beans.',
        'Share them among 4 bowls with chicken and vegetables.',
        'Top with avocado, salsa, yogurt, lime and cilantro.',
      ],
    },
  ],
};
