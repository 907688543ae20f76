/*
 * Lays out a chilled dessert as two named parts, a baked crust and a poured filling, in the order
 * in which they are made.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The crust has to cool before the filling goes in. The 3-minute wait lets the hot cream melt the
 * chocolate, so that it stirs smooth. Pistachios appear in both lists, 1½ cups for the crust and ¼
 * cup for the top, which makes 1¾ cups to buy.
 */
export const saltedPistachioChocolateTorte: RecipeSource = {
  slug: 'salted-pistachio-chocolate-torte',
  uuid: '3d6947ea-6a9f-49de-a8c0-c1779833302b',
  title: 'Salted pistachio chocolate torte',
  mealType: 'Dessert',
  published: '2026-01-05T21:01:30.024Z',
  yields: 'Makes 12 slices',
  guide: 'Ines Varga',
  parts: [
    {
      name: 'Crust',
      ingredients: [
        ['1½ cups', 'shelled pistachios'],
        ['½ cup', 'almond flour'],
        ['3 tbsp', 'melted coconut oil'],
        ['¼ tsp', 'salt'],
      ],
      steps: [
        'Heat the oven to 350 °F and line the bottom of a 9-inch tart pan.',
        'Pulse the pistachios to coarse crumbs, mix them with flour, oil and salt and press them into the pan.',
        'Bake for 12 minutes and let it cool.',
      ],
    },
    {
      name: 'Filling',
      ingredients: [
        ['10 oz', 'dark chocolate, 85 %, chopped'],
        ['1 cup', 'coconut cream'],
        ['2 tbsp', 'allulose'],
        ['1 tsp', 'vanilla extract'],
        ['¼ cup', 'pistachios, chopped'],
        ['½ tsp', 'flaky salt'],
      ],
      steps: [
        'Warm the coconut cream and allulose until they steam, pour them over the chocolate and wait for 3 minutes.',
        'Add the vanilla, stir until it shines and pour it into the crust.',
        'Chill for 2 hours, and scatter pistachios and salt on top.',
      ],
    },
  ],
};
