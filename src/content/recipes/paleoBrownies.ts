/*
 * Defines almond flour brownies as one part, with dry and wet ingredients mixed apart and then
 * joined.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The yield fits the pan: an 8-inch square cut 4 by 4 gives 16 pieces of 2 inches. The middle is
 * meant to be soft at 20 to 24 minutes, since the brownies firm up as they cool, which is why
 * cutting waits.
 */
export const paleoBrownies: RecipeSource = {
  slug: 'paleo-brownies',
  uuid: '9a8302c7-f94d-48ed-99e1-99f1f20cbd7b',
  title: 'Paleo brownies',
  mealType: 'Snack',
  published: '2025-12-15T21:21:41.035Z',
  yields: 'Makes 16 brownies',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['1 cup', 'almond flour'],
        ['½ cup', 'unsweetened cocoa powder'],
        ['½ tsp', 'baking soda'],
        ['¼ tsp', 'salt'],
        ['3', 'large eggs'],
        ['½ cup', 'melted coconut oil'],
        ['⅔ cup', 'granulated monk fruit sweetener'],
        ['2 tsp', 'vanilla extract'],
        ['½ cup', 'chopped walnuts'],
      ],
      steps: [
        'Heat the oven to 350 °F and line an 8-inch square pan.',
        'Mix the almond flour, cocoa, baking soda and salt.',
        'Whisk the eggs, coconut oil, sweetener and vanilla for 1 minute.',
        'Stir both together, fold in the walnuts and fill the pan.',
        'Bake for 20 to 24 minutes, until the edges are firm and the middle is still soft. Let them cool before you cut them.',
      ],
    },
  ],
};
