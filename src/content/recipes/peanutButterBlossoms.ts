/*
 * Describes peanut butter cookies topped with chocolate as one part, with a single dough and the
 * topping added after baking.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The number 18 appears in the yield, in the chocolate pieces and in the balls to roll, one piece
 * to a cookie, so a new batch size must change all three. The chocolate goes in while the cookies
 * are warm and still give.
 */
export const peanutButterBlossoms: RecipeSource = {
  slug: 'peanut-butter-blossoms',
  uuid: 'd9148ced-f54b-494e-88a7-6da01822ed8f',
  title: 'Peanut butter blossoms',
  mealType: 'Dessert',
  published: '2026-01-26T23:59:31.200Z',
  zoneScore: '7',
  yields: 'Makes 18 cookies',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['1 cup', 'natural peanut butter'],
        ['½ cup', 'almond flour'],
        ['½ cup', 'granulated monk fruit sweetener'],
        ['1', 'large egg'],
        ['1 tsp', 'vanilla extract'],
        ['½ tsp', 'baking soda'],
        ['¼ tsp', 'salt'],
        ['18', 'small pieces of dark chocolate, 85 %'],
      ],
      steps: [
        'Heat the oven to 350 °F and line a tray.',
        'Stir everything but the chocolate to a dough and roll 18 balls.',
        'Bake them for 9 to 10 minutes, until they begin to crack.',
        'Press a piece of chocolate into each while it is warm, and let them cool on the tray.',
      ],
    },
  ],
};
