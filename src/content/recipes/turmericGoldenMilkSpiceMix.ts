/*
 * Records a dry spice mix as plain data, with steps that also turn it into a drink.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The list makes a jar and not a cup: 7 tbsp plus 2½ tsp is 23½ tsp, enough for about 23 cups at 1
 * teaspoon each. The milk is therefore named in the steps and not listed.
 */
export const turmericGoldenMilkSpiceMix: RecipeSource = {
  slug: 'turmeric-golden-milk-spice-mix',
  uuid: '57d60c6e-5c1c-4de9-9f12-35e70643dc4c',
  title: 'Turmeric golden milk spice mix',
  mealType: 'Beverage',
  published: '2025-11-24T20:53:21.126Z',
  zoneScore: '10',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['¼ cup', 'ground turmeric'],
        ['2 tbsp', 'ground cinnamon'],
        ['1 tbsp', 'ground ginger'],
        ['1 tsp', 'ground cardamom'],
        ['1 tsp', 'black pepper'],
        ['½ tsp', 'ground nutmeg'],
      ],
      steps: [
        'Shake all spices in a jar. The mix keeps for 6 months.',
        'For one cup, whisk 1 teaspoon of it into 1 cup of unsweetened milk of your choice.',
        'Warm it gently for 5 minutes, and do not let it boil.',
        'Whisk it once more and pour it into a cup.',
      ],
    },
  ],
};
