/*
 * Small breads baked in ramekins instead of a bread pan, written down as data.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * Four ramekins give the 4 muffins in yields, so these numbers move together. Butter stands in two
 * entries because it has two uses: 3 tbsp melted for the batter, and more to grease the ramekins.
 * The dry things are mixed first so that the baking powder is spread evenly before the eggs wet
 * it.
 */
export const grainFreeEnglishMuffins: RecipeSource = {
  slug: 'grain-free-english-muffins',
  uuid: '4af2c6c7-fde0-415e-bfb5-72b6aef72207',
  title: 'Grain-free English muffins',
  mealType: 'Breakfast',
  published: '2026-03-30T22:26:33.462Z',
  zoneScore: '10',
  yields: 'Makes 4 muffins',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['1 cup', 'almond flour'],
        ['2 tbsp', 'coconut flour'],
        ['1½ tsp', 'baking powder'],
        ['¼ tsp', 'salt'],
        ['3', 'large eggs'],
        ['3 tbsp', 'melted butter'],
        ['', 'Butter, for the ramekins'],
        ['', 'Almond butter or an egg, to serve'],
      ],
      steps: [
        'Heat the oven to 350 °F and butter 4 wide ramekins.',
        'Mix the flours, baking powder and salt.',
        'Whisk in eggs and melted butter until there are no lumps.',
        'Share the batter among the ramekins and bake for 15 minutes.',
        'Turn the muffins out and let them cool for 10 minutes.',
        'Split them with a fork, and toast them before you top them.',
      ],
    },
  ],
};
