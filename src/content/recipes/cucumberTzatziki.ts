/*
 * Data for a cold yogurt and cucumber dip, told in two steps.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * Salt draws water out of the cucumber during the 10 minutes, and pressing it out before the
 * yogurt goes in keeps the dip thick. The object has an author but no guide.
 */
export const cucumberTzatziki: RecipeSource = {
  slug: 'cucumber-tzatziki',
  uuid: 'eb51237b-ead9-42c6-bab9-3195295e1ec6',
  title: 'Cucumber tzatziki',
  mealType: 'Condiment',
  published: '2026-01-27T00:00:19.597Z',
  yields: 'Makes 2 cups',
  author: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['1', 'cucumber'],
        ['1½ cups', 'plain Greek yogurt'],
        ['1 clove', 'garlic, grated'],
        ['1 tbsp', 'olive oil'],
        ['1 tbsp', 'lemon juice'],
        ['2 tbsp', 'chopped dill'],
        ['½ tsp', 'salt'],
        ['1 pinch', 'pepper'],
      ],
      steps: [
        'Grate the cucumber, salt it, wait for 10 minutes and press out the water.',
        'Stir in everything else and chill for half an hour.',
      ],
    },
  ],
};
