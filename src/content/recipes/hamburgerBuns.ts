/*
 * Data for grain-free buns that psyllium husk holds together.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The oven temperature is given in preparation and not in the steps, so a view that leaves that
 * field out would show 50 to 55 minutes of baking without the 350 °F. Boiling water goes in last
 * because it makes the psyllium swell and set the dough quickly. Of the listed things, the oil is
 * for the hands and the sesame seeds are for the top.
 */
export const hamburgerBuns: RecipeSource = {
  slug: 'hamburger-buns',
  uuid: '5dda295c-065c-42b4-8c73-c3edbcd95979',
  title: 'Hamburger buns',
  mealType: 'Snack',
  published: '2026-01-12T22:40:59.858Z',
  yields: 'Makes 6 buns',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  preparation: 'Heat the oven to 350 °F',
  parts: [
    {
      ingredients: [
        ['1½ cups', 'almond flour'],
        ['5 tbsp', 'psyllium husk powder'],
        ['2 tsp', 'baking powder'],
        ['½ tsp', 'salt'],
        ['½ tsp', 'garlic powder'],
        ['3', 'egg whites'],
        ['2 tsp', 'apple cider vinegar'],
        ['1 cup', 'boiling water'],
        ['1 tbsp', 'olive oil, for your hands'],
        ['1 tbsp', 'sesame seeds'],
      ],
      steps: [
        'Mix everything dry but the sesame seeds. Beat in the egg whites and vinegar.',
        'Pour in the boiling water and beat for 30 seconds, until the dough is like soft clay.',
        'Shape 6 buns with oiled hands, lay them on a lined tray and press on the sesame seeds.',
        'Bake on the lowest rack for 50 to 55 minutes, until they sound hollow when you tap them. Let them cool before you cut them.',
      ],
    },
  ],
};
