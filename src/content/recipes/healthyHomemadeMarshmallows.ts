/*
 * Data for whipped gelatin sweets that are set in a pan and cut.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The cup of water is split: ½ cup soaks the gelatin and ½ cup makes the syrup. Soaking comes
 * first, because the hot syrup then melts the swollen gelatin without lumps. The arrowroot serves
 * twice, for the pan and for the cut sides. The 36 pieces fit a grid of 6 by 6, about 1⅓ inches
 * wide in an 8-inch pan.
 */
export const healthyHomemadeMarshmallows: RecipeSource = {
  slug: 'healthy-homemade-marshmallows',
  uuid: '73350cca-c8c9-4fda-ab8b-409986061f7c',
  title: 'Homemade marshmallows',
  mealType: 'Snack',
  published: '2026-04-06T23:13:40.456Z',
  yields: 'Makes 36 marshmallows',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['3 tbsp', 'unflavored gelatin'],
        ['1 cup', 'cold water, in two halves'],
        ['1 cup', 'powdered allulose'],
        ['2 tsp', 'vanilla extract'],
        ['¼ cup', 'arrowroot starch, to dust'],
      ],
      steps: [
        'Sprinkle the gelatin over ½ cup of water in the bowl of a stand mixer and let it soak for 5 minutes.',
        'Stir the allulose into the other ½ cup of water in a small pan, and boil it until it reaches 240 °F.',
        'Pour the hot syrup down the side of the bowl while the mixer runs on low.',
        'Beat on high for 10 to 12 minutes, until it is white and thick, and add the vanilla at the end.',
        'Spread it in an 8-inch pan that is lined and dusted with arrowroot, and let it set for 4 hours.',
        'Cut it into squares and turn them in the other arrowroot.',
      ],
    },
  ],
};
