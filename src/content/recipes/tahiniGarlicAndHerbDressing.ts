/*
 * Stores a blended dressing as static data, with one list and two short steps.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The pourable items come to about the 1 cup in yields: ⅓ cup tahini, ¼ cup lemon juice, 2 tbsp
 * oil and ⅓ cup water. The herbs blend down and add little.
 */
export const tahiniGarlicAndHerbDressing: RecipeSource = {
  slug: 'tahini-garlic-and-herb-dressing',
  uuid: '5b27c229-5107-43df-8359-a39ba5aa2294',
  title: 'Tahini, garlic and herb dressing',
  mealType: 'Condiment',
  published: '2025-12-08T21:29:56.294Z',
  zoneScore: '10',
  yields: 'Makes 1 cup',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  film: 'c2cfe7d9ba2f56c7babf0bfa30809f426d717458223d',
  parts: [
    {
      ingredients: [
        ['⅓ cup', 'tahini'],
        ['¼ cup', 'lemon juice'],
        ['2 tbsp', 'olive oil'],
        ['1 clove', 'garlic'],
        ['½ cup', 'parsley'],
        ['¼ cup', 'cilantro'],
        ['2 tbsp', 'chives'],
        ['½ tsp', 'ground cumin'],
        ['½ tsp', 'salt'],
        ['⅓ cup', 'cold water'],
      ],
      steps: [
        'Blend everything until it is smooth and green.',
        'Thin it with more water if you like. It keeps for 4 days in the fridge.',
      ],
    },
  ],
};
