/*
 * A single-serving microwave cake as constant data, mixed and cooked in the same mug.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The heating time is a range, 60 to 90 seconds, because microwaves differ in power; the soft but
 * not runny middle decides. The wait of 2 minutes belongs to the cooking, as the heat goes on
 * spreading through the crumb. The mug has to be large since the batter rises.
 */
export const flourlessFudgeBrownieInAMug: RecipeSource = {
  slug: 'flourless-fudge-brownie-in-a-mug',
  uuid: 'aeec3271-f826-4455-87cd-4cf1ad5b40b6',
  title: 'Flourless fudge brownie in a mug',
  mealType: 'Dessert',
  published: '2026-03-30T22:25:50.153Z',
  zoneScore: '10',
  yields: 'Makes 1 serving',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['1', 'egg'],
        ['2 tbsp', 'almond butter'],
        ['1 tbsp', 'cocoa powder'],
        ['1 tbsp', 'monk fruit sweetener'],
        ['1 tbsp', 'almond milk'],
        ['¼ tsp', 'baking powder'],
        ['1 tbsp', 'dark chocolate chips'],
        ['', 'Berries'],
      ],
      steps: [
        'Whisk egg, almond butter and milk in a large mug.',
        'Stir in cocoa, sweetener and baking powder.',
        'Drop the chips on top.',
        'Heat in the microwave for 60 to 90 seconds, until the middle is soft but no longer runny.',
        'Wait for 2 minutes and serve with berries.',
      ],
    },
  ],
};
