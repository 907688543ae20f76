/*
 * Breakfast plate stored as data, with a short text on why it is liked.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The slug writes café without its accent, as cafe. whyWeLoveIt says that the bread comes last,
 * and the final step keeps to that, so the two texts should change together. hasOutsidePage is
 * true although the ingredients and steps are complete here, so the flag does not mean that the
 * content is absent.
 */
export const frenchCafeBreakfast: RecipeSource = {
  slug: 'french-cafe-breakfast',
  uuid: 'c2afd7da-2ba8-42f3-85e0-c7ceb08ef616',
  title: 'French café breakfast',
  mealType: 'Breakfast',
  published: '2025-12-01T22:14:43.895Z',
  zoneScore: '10',
  author: 'Team Tidera',
  whyWeLoveIt: 'Eggs and greens first, bread last: the order keeps the rise small, and nothing is missing.',
  tags: ['Breakfast'],
  hasOutsidePage: true,
  parts: [
    {
      ingredients: [
        ['2', 'eggs'],
        ['2 handfuls', 'arugula'],
        ['2 slices', 'smoked salmon'],
        ['1 tbsp', 'olive oil'],
        ['1 tsp', 'Dijon mustard'],
        ['1 tsp', 'white wine vinegar'],
        ['1 small slice', 'sourdough bread'],
        ['1 tsp', 'butter'],
      ],
      steps: [
        'Boil the eggs for 7 minutes, cool and peel them.',
        'Shake oil, mustard and vinegar, and dress the arugula.',
        'Serve with eggs and salmon, and eat the buttered bread at the end. If you are pregnant or your immune system is weak, boil the eggs for 10 minutes and take canned salmon.',
      ],
    },
  ],
};
