/*
 * Sets out a one-part biscuit recipe, with the oven temperature held in its own field apart from
 * the steps.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The steps expect the oven to be hot already, as preparation says. Butter has two rows because
 * its state matters: cold cubes are rubbed in to make crumbs, and melted butter is brushed on. The
 * 2¼ cups of flour come to 36 tablespoons, or 4½ for each of the 8 biscuits.
 */
export const buttermilkBiscuits: RecipeSource = {
  slug: 'buttermilk-biscuits',
  uuid: '9611c5d2-4a5b-468c-9693-1b1585c1b925',
  title: 'Buttermilk biscuits',
  mealType: 'Snack',
  published: '2026-03-30T22:24:13.067Z',
  zoneScore: '1',
  author: 'Ines Varga',
  preparation: 'Heat the oven to 400 °F',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['2 cups', 'almond flour'],
        ['¼ cup', 'coconut flour'],
        ['1 tbsp', 'baking powder'],
        ['½ tsp', 'salt'],
        ['4 tbsp', 'cold butter, in cubes'],
        ['2', 'eggs'],
        ['½ cup', 'buttermilk'],
        ['1 tsp', 'apple cider vinegar'],
        ['1 tsp', 'honey'],
        ['1 tbsp', 'melted butter, to brush'],
      ],
      steps: [
        'Mix the flours, baking powder and salt.',
        'Rub in the cold butter until there are crumbs.',
        'Whisk eggs, buttermilk, vinegar and honey, and stir them in.',
        'Let the dough rest for 5 minutes.',
        'Shape 8 biscuits on a lined tray and brush them with butter.',
        'Bake for 15 to 18 minutes until golden.',
      ],
    },
  ],
};
