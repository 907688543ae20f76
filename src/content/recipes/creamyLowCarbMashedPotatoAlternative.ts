/*
 * Static data for a mash of cauliflower and celery root, given as a single part without a name.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The timing depends on the order of the steps: celery root and garlic cook for 8 minutes before
 * the cauliflower joins them for 10 more, so they get 18 minutes in all. Draining and steaming
 * come before the butter and cheese, because water left in the pot would thin the mash.
 */
export const creamyLowCarbMashedPotatoAlternative: RecipeSource = {
  slug: 'creamy-low-carb-mashed-potato-alternative',
  uuid: '7d63839d-3fe7-44f5-8ef3-b4196d209dfe',
  title: 'Creamy mash without potatoes',
  mealType: 'Side',
  published: '2025-12-15T21:20:04.193Z',
  yields: 'Makes 4 servings',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['1 head', 'cauliflower, in florets'],
        ['1', 'small celery root, peeled and diced'],
        ['3 cloves', 'garlic, peeled'],
        ['3 tbsp', 'butter'],
        ['2 oz', 'cream cheese'],
        ['2 tbsp', 'grated Parmesan'],
        ['1 tbsp', 'chives, chopped'],
        ['', 'Salt'],
        ['', 'White pepper'],
      ],
      steps: [
        'Put the celery root and garlic in a pot of salted water and bring it to a boil.',
        'Cook for 8 minutes.',
        'Add the cauliflower and cook for 10 more minutes, until all is very soft.',
        'Drain well, and let it steam dry in the pot for 2 minutes.',
        'Add butter, cream cheese and Parmesan.',
        'Blend until it is silky.',
        'Season it and scatter chives on top.',
      ],
    },
  ],
};
