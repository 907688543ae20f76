/*
 * Describes berry gummies set with gelatin as a constant record, with one part and six ordered
 * steps.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The ½ cup of water is used in two halves: ¼ cup is blended with the berries and ¼ cup soaks the
 * gelatin. The soaking has to come before the stirring in, because the gelatin then melts in the
 * warm fruit.
 */
export const homemadePaleoGummies: RecipeSource = {
  slug: 'homemade-paleo-gummies',
  uuid: '8fa6f2c1-ee77-4d13-bec0-2ff46ce233b1',
  title: 'Homemade paleo gummies',
  mealType: 'Dessert',
  published: '2025-12-15T21:19:21.729Z',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['1 cup', 'raspberries or strawberries'],
        ['½ cup', 'water'],
        ['2 tbsp', 'lemon juice'],
        ['2 tbsp', 'unflavored gelatin'],
      ],
      steps: [
        'Blend the berries with half of the water and press them through a sieve.',
        'Sprinkle the gelatin over the other water and wait for 5 minutes.',
        'Warm the berries and the lemon juice in a small pan until they steam, but do not boil them.',
        'Stir in the gelatin until it has melted.',
        'Pour it into molds or a small dish.',
        'Chill for 2 hours, and turn the gummies out or cut them into cubes.',
      ],
    },
  ],
};
