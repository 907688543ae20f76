/*
 * Stores a one-pan egg breakfast as static data in a single part.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * Four eggs fill the 4 hollows and give two to each of the 2 servings, so these numbers change
 * together. The vegetables get 11 minutes before the eggs go in, as the eggs need just 5. The
 * advice about firm yolks belongs to that step.
 */
export const zucchiniFetaBreakfastSkillet: RecipeSource = {
  slug: 'zucchini-feta-breakfast-skillet',
  uuid: '91c8a353-9114-4f23-9a42-231eceb9593b',
  title: 'Zucchini feta breakfast skillet',
  mealType: 'Breakfast',
  published: '2025-12-01T22:13:10.686Z',
  zoneScore: '1',
  yields: 'Makes 2 servings',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['1 tbsp', 'olive oil'],
        ['2', 'medium zucchini, diced'],
        ['½', 'red onion, sliced'],
        ['1 cup', 'cherry tomatoes'],
        ['4', 'large eggs'],
        ['3 oz', 'feta, crumbled'],
        ['2 tbsp', 'dill, chopped'],
      ],
      steps: [
        'Fry zucchini and onion in the oil over medium-high heat for 8 minutes, until they are golden.',
        'Add the tomatoes and cook for 3 minutes until they burst.',
        'Make 4 hollows, crack in the eggs and cover the pan for 5 minutes, until the whites are firm. If you are pregnant or your immune system is weak, wait until the yolks are too.',
        'Scatter feta and dill on top.',
      ],
    },
  ],
};
