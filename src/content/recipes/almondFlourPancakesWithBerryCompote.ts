/*
 * Describes pancakes and their compote as one named part, so a single ingredient list feeds a
 * single run of steps. The compote comes first and waits while the batter is mixed, rested and
 * fried.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The batter amount per pancake and yields depend on each other: 13 pancakes at 2 tablespoons take
 * 26 tablespoons, a little over 1½ cups of batter. A larger scoop means a lower count. Coconut oil
 * has a measured row for the batter and a second row for the pan. The tags entry 'Breakfast' is a
 * separate string from mealType, so changing one leaves the other as it was.
 */
export const almondFlourPancakesWithBerryCompote: RecipeSource = {
  slug: 'almond-flour-pancakes-with-berry-compote',
  uuid: '09498749-db8b-4588-aa2d-fee1959eb2cb',
  title: 'Almond flour pancakes with berry compote',
  mealType: 'Breakfast',
  published: '2026-02-09T23:42:01.868Z',
  zoneScore: '8',
  yields: 'Makes about 13 small pancakes',
  author: 'Dana Whitlock',
  tags: ['Breakfast', 'Recipes'],
  parts: [
    {
      name: 'Pancakes and compote',
      ingredients: [
        ['1 cup', 'mixed berries, fresh or frozen'],
        ['1 tbsp', 'water'],
        ['1 tsp', 'lemon juice'],
        ['1½ cups', 'almond flour'],
        ['1 tsp', 'baking powder'],
        ['¼ tsp', 'salt'],
        ['3', 'large eggs'],
        ['⅓ cup', 'unsweetened almond milk'],
        ['1 tsp', 'vanilla extract'],
        ['1 tbsp', 'melted coconut oil'],
        ['', 'Butter or more coconut oil, for the pan'],
      ],
      steps: [
        'Put the berries, water and lemon juice in a small pan.',
        'Simmer them for 8 minutes until they are soft.',
        'Crush some of the berries with a fork and set the compote aside.',
        'Mix the almond flour, baking powder and salt.',
        'Whisk the eggs, milk, vanilla and coconut oil in another bowl.',
        'Stir both together and let the batter rest for 5 minutes.',
        'Grease a pan and warm it over medium-low heat.',
        'Pour in 2 tablespoons of batter for each pancake.',
        'Cook for 3 minutes, until the edges are dry.',
        'Turn them with a thin spatula and cook them for 2 more minutes.',
        'Serve them warm with the compote.',
      ],
    },
  ],
};
