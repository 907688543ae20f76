/*
 * Lays out a beef and broccoli stir-fry as one part, where the steak leaves the pan and returns
 * once the broccoli is done.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The sauce is used twice: 2 tablespoons coat the raw steak and the rest goes in at the end, where
 * boiling lets the arrowroot thicken it. The oil is halved too, 1 tablespoon for the meat and 1
 * for the broccoli. Slicing across the grain shortens the fibers and keeps flank steak tender.
 */
export const onePanBeefAndBroccoli: RecipeSource = {
  slug: 'one-pan-beef-and-broccoli',
  uuid: '2b2edc32-c7cb-47e2-80c6-f2ce55361267',
  title: 'One-pan beef and broccoli',
  mealType: 'Dinner',
  published: '2025-12-08T21:28:58.695Z',
  zoneScore: '10',
  yields: 'Makes 4 servings',
  author: 'Marco Lindqvist',
  parts: [
    {
      ingredients: [
        ['1 lb', 'flank steak'],
        ['¼ cup', 'coconut aminos'],
        ['1 tbsp', 'rice vinegar'],
        ['1 tsp', 'toasted sesame oil'],
        ['1 tsp', 'arrowroot starch'],
        ['2 tbsp', 'avocado oil'],
        ['5 cups', 'broccoli florets'],
        ['¼ cup', 'low-salt beef broth'],
        ['3 cloves', 'garlic, chopped'],
        ['1 tbsp', 'ginger, grated'],
        ['2', 'scallions, sliced'],
      ],
      steps: [
        'Slice the steak thinly across the grain. It is easier after 20 minutes in the freezer.',
        'Whisk coconut aminos, vinegar, sesame oil and arrowroot.',
        'Turn the steak in 2 tablespoons of this sauce.',
        'Fry it in half of the oil over high heat for 2 to 3 minutes, and take it out.',
        'Fry the broccoli in the other oil for 2 minutes, add the broth, cover and steam for 3 minutes.',
        'Add garlic and ginger for 1 minute.',
        'Return the steak, pour in the sauce and boil it for 1 minute until it shines. Scatter scallions on top.',
      ],
    },
  ],
};
