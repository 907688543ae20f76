/*
 * Describes a drink in two named parts, where the second uses the syrup that the first one makes.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The syrup has to come first. Shared among 4 glasses, the 3 cups of sparkling water give ¾ cup
 * each, and the 4 sprigs garnish one glass each, apart from the 3 used for the syrup. Keep the
 * note on medicines for as long as grapefruit is listed.
 */
export const rosemaryCitrusMocktail: RecipeSource = {
  slug: 'rosemary-citrus-mocktail',
  uuid: 'de796dbc-9f80-4caa-b07d-535266264ee6',
  title: 'Rosemary citrus mocktail',
  mealType: 'Beverage',
  published: '2026-02-09T23:42:57.933Z',
  zoneScore: '7',
  yields: 'Makes 4 drinks',
  author: 'Marco Lindqvist',
  parts: [
    {
      name: 'Rosemary syrup',
      ingredients: [
        ['¼ cup', 'water'],
        ['2 tbsp', 'allulose'],
        ['3 sprigs', 'rosemary'],
      ],
      steps: [
        'Boil water and allulose until the syrup is clear.',
        'Take it off the heat, add the rosemary and let it stand for 20 minutes. Take out the rosemary.',
      ],
    },
    {
      name: 'Mocktail',
      ingredients: [
        ['½ cup', 'grapefruit juice, freshly pressed'],
        ['¼ cup', 'lemon juice'],
        ['2 tbsp', 'lime juice'],
        ['3 cups', 'sparkling water'],
        ['2 cups', 'ice'],
        ['4 sprigs', 'rosemary'],
      ],
      steps: [
        'Stir the juices with the syrup.',
        'Share them among 4 glasses full of ice.',
        'Top up with sparkling water and add a sprig of rosemary. Some medicines do not go with grapefruit: take orange juice if yours is one of them.',
      ],
    },
  ],
};
