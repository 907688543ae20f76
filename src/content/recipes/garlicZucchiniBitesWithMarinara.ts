/*
 * Data for small baked vegetable bites and the sauce they are dipped in.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * Salting for 10 minutes draws water from the zucchini and the towel takes it away; left in, it
 * would make the bites soggy. The ½ tsp of salt is used up there, which is why the mixing step
 * does not name it. The yield of 24 goes with one level tablespoon in each hollow, so a bigger
 * measure gives fewer bites.
 */
export const garlicZucchiniBitesWithMarinara: RecipeSource = {
  slug: 'garlic-zucchini-bites-with-marinara',
  uuid: 'b64dc81f-5960-4c49-8df4-c84f445c6208',
  title: 'Garlic zucchini bites with marinara',
  mealType: 'Snack',
  published: '2026-01-19T23:08:16.933Z',
  zoneScore: '1',
  yields: 'Makes 24 bites',
  author: 'Paula Okafor',
  parts: [
    {
      ingredients: [
        ['2', 'medium zucchini, grated'],
        ['½ tsp', 'salt'],
        ['1', 'large egg'],
        ['½ cup', 'almond flour'],
        ['½ cup', 'grated Parmesan'],
        ['2 cloves', 'garlic, grated'],
        ['1 tsp', 'dried oregano'],
        ['¼ tsp', 'black pepper'],
        ['1 cup', 'marinara sauce without added sugar'],
      ],
      steps: [
        'Heat the oven to 400 °F and grease a mini muffin pan.',
        'Toss the zucchini with the salt and let it stand for 10 minutes.',
        'Squeeze it in a towel until it is quite dry.',
        'Mix it with the egg, almond flour, Parmesan, garlic, oregano and pepper.',
        'Press a level tablespoon into each hollow of the pan.',
        'Bake for 18 to 20 minutes, until the edges are golden.',
        'Let them firm up in the pan for 5 minutes.',
        'Warm the marinara and serve it as a dip.',
      ],
    },
  ],
};
