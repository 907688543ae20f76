/*
 * Lists a seed cracker recipe that has no flour or egg: the soaked chia forms the gel that binds
 * the sheet.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The 15-minute wait has to come before spreading, or the mix would run and fall apart. The seeds
 * total 1½ cups to 1 cup of water. Baking is split into 35 and 25 minutes, 60 in all, so that both
 * sides dry out.
 */
export const chiaSeedCrackers: RecipeSource = {
  slug: 'chia-seed-crackers',
  uuid: '57758de0-86a4-47d0-be95-87eaf89901b9',
  title: 'Chia seed crackers',
  mealType: 'Snack',
  published: '2026-01-05T20:59:22.660Z',
  yields: 'Makes about 30 crackers',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['½ cup', 'chia seeds'],
        ['½ cup', 'sunflower seeds'],
        ['¼ cup', 'pumpkin seeds'],
        ['¼ cup', 'sesame seeds'],
        ['½ tsp', 'salt'],
        ['½ tsp', 'garlic powder'],
        ['1 cup', 'water'],
      ],
      steps: [
        'Heat the oven to 300 °F and line a baking sheet with parchment.',
        'Mix all the seeds with salt and garlic powder.',
        'Pour in the water and stir.',
        'Let it stand for 15 minutes, until it is thick and no water is left.',
        'Spread it about ⅛ inch thin on the parchment.',
        'Bake for 35 minutes.',
        'Cut it into squares, turn them over and bake them for 25 more minutes until they are dry.',
        'Let them cool on the tray. They keep for a week in a closed jar.',
      ],
    },
  ],
};
