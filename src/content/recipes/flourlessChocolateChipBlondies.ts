/*
 * Data for a tray of almond butter squares baked without flour.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The yield is told in the last step, as yields is not set: 16 squares from an 8-inch pan are a
 * grid of 4 by 4, about 2 inches wide apiece. They have to cool first, because the warm middle is
 * still soft and would tear under the knife.
 */
export const flourlessChocolateChipBlondies: RecipeSource = {
  slug: 'flourless-chocolate-chip-blondies',
  uuid: '4a5afd84-e720-442d-bf7f-d3a4d2d5e17a',
  title: 'Flourless chocolate chip blondies',
  mealType: 'Snack',
  published: '2026-01-19T23:07:15.796Z',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['1 cup', 'almond butter'],
        ['2', 'large eggs'],
        ['⅓ cup', 'granulated monk fruit sweetener'],
        ['2 tbsp', 'melted butter'],
        ['1 tsp', 'vanilla extract'],
        ['½ tsp', 'baking soda'],
        ['¼ tsp', 'salt'],
        ['½ cup', 'sugar-free dark chocolate chips'],
      ],
      steps: [
        'Heat the oven to 350 °F and line an 8-inch square pan.',
        'Stir everything but the chocolate chips to a thick batter, then fold in the chips.',
        'Bake for 20 to 22 minutes, until the middle no longer wobbles. Let them cool before you cut 16 squares.',
      ],
    },
  ],
};
