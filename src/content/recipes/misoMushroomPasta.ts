/*
 * Describes a creamy mushroom pasta as one part, in which the pasta, the pan sauce and the kept
 * cooking water come together at the end.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The pasta is cooked 1 minute short because it goes on cooking in the sauce. Of the 1 cup of
 * water kept, ½ cup dissolves the miso and the other ½ cup is there to loosen a dry pan. The
 * mushrooms are left mostly unstirred over high heat, so that they brown instead of stewing.
 */
export const misoMushroomPasta: RecipeSource = {
  slug: 'miso-mushroom-pasta',
  uuid: '4bd00f9a-f86f-4699-9605-5b42044cb5fc',
  title: 'Miso mushroom pasta',
  mealType: 'Dinner',
  published: '2026-04-20T23:59:40.554Z',
  yields: 'Makes 4 servings',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['8 oz', 'edamame or chickpea pasta'],
        ['2 tbsp', 'olive oil'],
        ['1 lb', 'mixed mushrooms, sliced'],
        ['1', 'shallot, chopped'],
        ['3 cloves', 'garlic, chopped'],
        ['2 tbsp', 'white miso'],
        ['½ cup', 'coconut milk'],
        ['1 tbsp', 'lemon juice'],
        ['3 cups', 'baby spinach'],
        ['¼ cup', 'grated Parmesan'],
        ['2 tbsp', 'chives, chopped'],
        ['½ tsp', 'black pepper'],
        ['1 tbsp', 'butter'],
      ],
      steps: [
        'Cook the pasta 1 minute less than the package says, and keep 1 cup of its water.',
        'Fry the mushrooms in the oil over high heat for 8 minutes without much stirring, until they are brown.',
        'Add the shallot, garlic and butter and cook for 2 minutes.',
        'Whisk the miso with ½ cup of the pasta water.',
        'Pour it into the pan with the coconut milk and simmer for 2 minutes.',
        'Add the pasta and spinach and toss until the spinach wilts. Add more water if it is dry.',
        'Stir in lemon juice and pepper, and serve with Parmesan and chives.',
      ],
    },
  ],
};
