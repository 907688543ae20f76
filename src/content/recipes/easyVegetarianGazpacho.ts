/*
 * A cold tomato soup as plain data, blended raw in one part.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The cucumber is used twice: some is kept aside in the first step and returns diced in the last,
 * so it stays out of the blender along with the basil. The 2 hours of chilling are stated in the
 * step text alone.
 */
export const easyVegetarianGazpacho: RecipeSource = {
  slug: 'easy-vegetarian-gazpacho',
  uuid: '9bddaa71-38ac-4b8d-9b05-b6b28512ae61',
  title: 'Easy vegetarian gazpacho',
  mealType: 'Lunch',
  published: '2026-04-13T23:25:37.189Z',
  yields: 'Makes 4 servings',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['2 lb', 'ripe tomatoes'],
        ['1', 'cucumber'],
        ['1', 'red bell pepper'],
        ['½', 'small red onion'],
        ['1 clove', 'garlic'],
        ['3 tbsp', 'olive oil'],
        ['2 tbsp', 'sherry vinegar'],
        ['1 tsp', 'salt'],
        ['', 'Basil'],
      ],
      steps: [
        'Cut the vegetables into pieces and keep some cucumber aside.',
        'Blend everything but the basil until smooth.',
        'Chill for 2 hours and serve with basil and diced cucumber.',
      ],
    },
  ],
};
