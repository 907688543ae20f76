/*
 * Splits a hot cereal into dry mix, cereal and topping, three named parts that share one pan and
 * follow each other in array order.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The milk step relies on the dry mix already being in the pan, so the parts cannot be reordered.
 * The egg is whisked in off the heat, because it would scramble in simmering milk. The yield of 2
 * servings matches the 2 bowls in the topping step.
 */
export const lowCarbCreamOfWheat: RecipeSource = {
  slug: 'low-carb-cream-of-wheat',
  uuid: '677c0e7d-32ba-44a0-ac88-141740e2f831',
  title: 'Low-carb creamy hot cereal',
  mealType: 'Breakfast',
  published: '2026-02-03T00:02:52.735Z',
  yields: 'Makes 2 servings',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      name: 'Dry mix',
      ingredients: [
        ['¼ cup', 'almond flour'],
        ['2 tbsp', 'ground flaxseed'],
        ['1 tbsp', 'coconut flour'],
        ['1 tbsp', 'unflavored collagen powder'],
        ['1 pinch', 'salt'],
      ],
      steps: ['Mix everything in a small pan.'],
    },
    {
      name: 'Cereal',
      ingredients: [
        ['1 cup', 'unsweetened almond milk'],
        ['1', 'large egg, beaten'],
        ['½ tsp', 'vanilla extract'],
      ],
      steps: [
        'Whisk in the milk and simmer for 3 minutes. Take the pan off the heat, whisk in the egg quickly, then stir over low heat for 2 more minutes until it is thick, and add the vanilla.',
      ],
    },
    {
      name: 'Topping',
      ingredients: [
        ['1 tbsp', 'butter'],
        ['½ tsp', 'cinnamon'],
        ['½ cup', 'blueberries'],
      ],
      steps: ['Share the cereal between 2 bowls and top it with butter, cinnamon and berries.'],
    },
  ],
};
