import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The curly quotes in the title need no escaping inside a single-quoted string. Frying in a dry
 * pan drives off water, the cheese is stirred in while hot, and cooling makes the mix sticky.
 */
export const ketoSushiRiceRecipe: RecipeSource = {
  slug: 'keto-sushi-rice-recipe',
  uuid: 'a92dd7be-6d67-462e-843e-ee29cce5fc7e',
  title: 'Low-carb sushi “rice”',
  mealType: 'Side',
  published: '2026-01-19T23:06:47.306Z',
  yields: 'Makes enough for 4 rolls',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['1 head', 'cauliflower, in florets'],
        ['3 oz', 'cream cheese'],
        ['1 tbsp', 'unseasoned rice vinegar'],
        ['½ tsp', 'salt'],
        ['1 tsp', 'toasted sesame oil'],
      ],
      steps: [
        'Pulse the cauliflower in a food processor until it looks like rice.',
        'Fry it in a dry pan for 6 to 8 minutes, until it no longer steams.',
        'Stir in cream cheese, vinegar, salt and sesame oil while it is hot.',
        'Spread it on a plate and let it cool, so that it sticks like rice.',
      ],
    },
  ],
};
