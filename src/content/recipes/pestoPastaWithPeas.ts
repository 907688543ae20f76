/*
 * Records a quick pesto pasta as one part with two steps, cooking and tossing.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The peas share the pasta pot for its last 2 minutes, so they need no pan of their own. The ½ cup
 * of water must be taken out before draining. Arugula and tomatoes go in last, so that they stay
 * fresh.
 */
export const pestoPastaWithPeas: RecipeSource = {
  slug: 'pesto-pasta-with-peas',
  uuid: '46f4f07e-3f34-4746-97ac-494003396fa5',
  title: 'Pesto pasta with peas',
  mealType: 'Dinner',
  published: '2026-04-06T23:12:48.833Z',
  yields: 'Makes 4 servings',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['8 oz', 'chickpea or lentil pasta'],
        ['1½ cups', 'frozen peas'],
        ['½ cup', 'pesto'],
        ['2 cups', 'baby arugula'],
        ['1 cup', 'cherry tomatoes, halved'],
        ['1 tbsp', 'lemon juice'],
        ['¼ cup', 'grated Parmesan'],
      ],
      steps: [
        'Cook the pasta as the package says, and add the peas for the last 2 minutes. Keep ½ cup of the water and drain it.',
        'Toss pasta and peas with pesto, lemon juice and a splash of the water, then with arugula and tomatoes, and serve with Parmesan.',
      ],
    },
  ],
};
