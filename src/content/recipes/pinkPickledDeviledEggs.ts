/*
 * Stores a chilled snack recipe as one typed constant without any logic: amounts paired with
 * ingredients, then the steps in cooking order.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * Six eggs cut in half give the 12 halves in yields, so change both together. The brine has to
 * cool before it covers the eggs. zoneScore is text here, and as text '10' sorts before '9', so
 * turn it into a number before comparing.
 */
export const pinkPickledDeviledEggs: RecipeSource = {
  slug: 'pink-pickled-deviled-eggs',
  uuid: '85456831-b499-4e26-8432-e900772c20a3',
  title: 'Pink pickled deviled eggs',
  mealType: 'Snack',
  published: '2026-01-19T23:09:44.819Z',
  zoneScore: '10',
  yields: 'Makes 12 halves',
  author: 'Team Tidera',
  parts: [
    {
      ingredients: [
        ['6', 'large eggs'],
        ['1', 'small cooked beet, sliced'],
        ['1 cup', 'water'],
        ['½ cup', 'apple cider vinegar'],
        ['1 tsp', 'salt'],
        ['3 tbsp', 'mayonnaise made with avocado oil'],
        ['1 tsp', 'Dijon mustard'],
        ['1 tbsp', 'chives, chopped'],
        ['¼ tsp', 'smoked paprika'],
      ],
      steps: [
        'Boil the eggs for 10 minutes, cool them in ice water and peel them.',
        'Warm the water, vinegar and salt until the salt is gone, and let them cool.',
        'Put eggs and beet in a jar and cover them with this brine.',
        'Chill them for 4 to 12 hours: the longer, the pinker.',
        'Pat the eggs dry and halve them.',
        'Mash the yolks with mayonnaise and mustard.',
        'Fill the halves, and top them with chives and paprika.',
      ],
    },
  ],
};
