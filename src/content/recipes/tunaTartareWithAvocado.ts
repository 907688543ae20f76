/*
 * Describes a layered raw-fish starter as static data, with steps that keep the fish cold and
 * leave the plating to the end.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The 12 oz of tuna come to 3 oz on each of 4 plates, matching the 4 lettuce leaves. The lime is
 * split: its zest seasons the dressing, while the juice goes on the avocado to slow browning and
 * stays off the tuna, which acid would turn opaque. The note about raw fish belongs to the recipe
 * and should stay with it.
 */
export const tunaTartareWithAvocado: RecipeSource = {
  slug: 'tuna-tartare-with-avocado',
  uuid: 'a1b67094-aa53-4f13-bdfb-1462d9860515',
  title: 'Tuna tartare with avocado',
  mealType: 'Snack',
  published: '2026-02-03T00:01:45.039Z',
  yields: 'Makes 4 starters',
  author: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['12 oz', 'sushi-grade tuna, frozen and thawed'],
        ['1', 'avocado'],
        ['1', 'small cucumber'],
        ['1', 'shallot, finely chopped'],
        ['2 tbsp', 'coconut aminos'],
        ['1 tbsp', 'toasted sesame oil'],
        ['1 tbsp', 'lime juice'],
        ['1 tsp', 'lime zest'],
        ['1 tsp', 'ginger, grated'],
        ['½ tsp', 'wasabi paste'],
        ['1 tbsp', 'chives, chopped'],
        ['1 tbsp', 'sesame seeds'],
        ['¼ tsp', 'salt'],
        ['4 leaves', 'butter lettuce'],
      ],
      steps: [
        'Chill 4 plates and a bowl.',
        'Whisk coconut aminos, sesame oil, lime zest, ginger and wasabi.',
        'Cut the tuna into ¼-inch cubes with a sharp knife.',
        'Put it in the cold bowl and fold in the dressing, shallot and chives.',
        'Dice the cucumber and salt it lightly.',
        'Dice the avocado and turn it in the lime juice.',
        'Lay a lettuce leaf on each plate.',
        'Layer cucumber, avocado and tuna on the leaves.',
        'Scatter sesame on top, and serve it at once. Leave raw fish out if you are pregnant or your immune system is weak.',
      ],
    },
  ],
};
