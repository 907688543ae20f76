/*
 * Records a raw sprout salad in a single part, where the dressing is built up in stages before it
 * meets the sprouts.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The Parmesan is one row of ½ cup but is used twice: ¼ cup goes into the dressing and ¼ cup on
 * top, so a change to the row changes both. Anchovies and garlic are mashed first so that they
 * spread evenly through the yogurt. The 10-minute rest lets the dressing soften the raw slices a
 * little.
 */
export const brusselsSproutsCaesarSalad: RecipeSource = {
  slug: 'brussels-sprouts-caesar-salad',
  uuid: '78a66295-d839-4e9a-882a-2c74e136f925',
  title: 'Brussels sprouts Caesar salad',
  mealType: 'Lunch',
  published: '2026-03-30T22:24:36.289Z',
  zoneScore: '10',
  yields: 'Makes 4 servings',
  author: 'Team Tidera',
  whyWeLoveIt:
    'Raw sprouts stay crisp for a day, so you can dress the salad in the morning, keep it cold and eat it at noon. It brings plenty of fiber and no croutons.',
  parts: [
    {
      ingredients: [
        ['1 lb', 'Brussels sprouts'],
        ['½ cup', 'plain Greek yogurt'],
        ['2 tbsp', 'olive oil'],
        ['1 tbsp', 'lemon juice'],
        ['2', 'anchovy fillets, chopped'],
        ['1 clove', 'garlic, grated'],
        ['½ cup', 'grated Parmesan'],
        ['', 'Black pepper'],
        ['', 'Toasted almonds, to serve'],
      ],
      steps: [
        'Trim the sprouts and slice them as thinly as you can.',
        'Mash anchovies and garlic to a paste.',
        'Whisk the paste with yogurt, oil and lemon juice.',
        'Stir in half of the Parmesan.',
        'Toss the sprouts with the dressing and let them stand for 10 minutes.',
        'Top with the other Parmesan, pepper and almonds.',
      ],
    },
  ],
};
