/*
 * Static data for chicken cooked gently in broth.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The 20 minutes run with the heat off, so the meat cooks in stored heat and the pot has to stay
 * covered. The test is 165 °F inside, not the clock, which is why the step says how to go on.
 */
export const easyPoachedChicken: RecipeSource = {
  slug: 'easy-poached-chicken',
  uuid: 'f87d424d-2059-435f-bc0b-8650789adf89',
  title: 'Easy poached chicken',
  mealType: 'Side',
  published: '2026-03-02T23:08:56.921Z',
  yields: 'Makes 4 servings',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['1½ lb', 'chicken breasts'],
        ['4 cups', 'low-salt chicken broth'],
        ['2', 'bay leaves'],
      ],
      steps: [
        'Put everything in a pot; the broth should cover the chicken.',
        'Bring it just to a simmer.',
        'Cover, turn off the heat and wait for 20 minutes, until the meat has 165 °F inside. If it has not, simmer it on.',
        'Slice or shred it.',
      ],
    },
  ],
};
