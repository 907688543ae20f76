/*
 * Static data for a shredded salad that is pounded and tossed in stages.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The stages run from hard to tender: garlic, chili and dried shrimp are crushed, the beans and
 * tomatoes are bruised lightly, and the shredded papaya, carrot and herbs are merely tossed, so
 * that they stay crisp. That an ingredient is optional is said in its name, with "if you like".
 * The last step has the swap for pregnancy, which replaces the main ingredient and so has to stay
 * with the recipe.
 */
export const greenPapayaSalad: RecipeSource = {
  slug: 'green-papaya-salad',
  uuid: 'b7c9fb89-6382-470e-8001-5ceb4b508bd8',
  title: 'Green papaya salad',
  mealType: 'Lunch',
  published: '2026-01-26T23:59:52.651Z',
  yields: 'Makes 4 servings',
  author: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['1', 'small green papaya, peeled, seeded and shredded'],
        ['1', 'carrot, shredded'],
        ['1 cup', 'blanched green beans, in 1-inch pieces'],
        ['1 cup', 'cherry tomatoes, halved'],
        ['2 cloves', 'garlic'],
        ['1', 'red chili, sliced'],
        ['3 tbsp', 'lime juice'],
        ['2 tbsp', 'fish sauce'],
        ['1 tbsp', 'coconut aminos'],
        ['1 tsp', 'granulated monk fruit sweetener'],
        ['1 tbsp', 'dried shrimp'],
        ['¼ cup', 'roasted peanuts, crushed'],
        ['½ cup', 'cilantro leaves'],
        ['¼ cup', 'mint leaves'],
        ['', 'Lime wedges'],
        ['', 'Lettuce leaves'],
        ['', 'Grilled shrimp or chicken, if you like'],
      ],
      steps: [
        'Crush garlic, chili and dried shrimp in a large mortar or bowl. Stir in lime juice, fish sauce, coconut aminos and sweetener.',
        'Add the beans and tomatoes and bruise them lightly. Toss in papaya, carrot and herbs.',
        'Serve it on lettuce with peanuts, lime wedges and grilled shrimp or chicken. In pregnancy, take shredded cucumber instead of the unripe papaya.',
      ],
    },
  ],
};
