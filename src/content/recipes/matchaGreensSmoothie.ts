/*
 * Stores a green smoothie as one part with a single blending step, which is still written as an
 * array.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The score is a string, not a number: compared as text, '10' sorts before '9', so ranking by it
 * needs a conversion first.
 */
export const matchaGreensSmoothie: RecipeSource = {
  slug: 'matcha-greens-smoothie',
  uuid: 'ab502d37-7b6e-4f02-a811-bb61d4c80b70',
  title: 'Matcha greens smoothie',
  mealType: 'Beverage',
  published: '2025-12-15T21:21:20.633Z',
  zoneScore: '10',
  author: 'Noor Haddad',
  parts: [
    {
      ingredients: [
        ['1 cup', 'unsweetened almond milk'],
        ['1 cup', 'baby spinach'],
        ['½', 'avocado'],
        ['½ cup', 'frozen zucchini slices'],
        ['1 scoop', 'unsweetened vanilla protein powder'],
        ['1 tbsp', 'chia seeds'],
        ['1 tsp', 'matcha'],
        ['1 tbsp', 'lemon juice'],
        ['½ inch', 'ginger, peeled'],
        ['4', 'ice cubes'],
      ],
      steps: ['Blend everything for 1 minute until it is smooth.'],
    },
  ],
};
