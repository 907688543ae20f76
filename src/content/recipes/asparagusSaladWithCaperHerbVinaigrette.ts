/*
 * Splits a salad into two parts, each with its own ingredients and steps. The array order is the
 * cooking order: the vinaigrette is made first because the last step of the salad spoons it on.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * Swapping the parts would have the reader pour a dressing that is not made yet. The ice water
 * stops the asparagus from cooking on, and drying it keeps the vinaigrette from thinning. The oil
 * and vinegar stand at 3 to 1.
 */
export const asparagusSaladWithCaperHerbVinaigrette: RecipeSource = {
  slug: 'asparagus-salad-with-caper-herb-vinaigrette',
  uuid: 'b4ef071a-54c3-4ca9-abd9-df57ef2a357c',
  title: 'Asparagus salad with caper herb vinaigrette',
  mealType: 'Side',
  published: '2025-11-24T20:53:02.494Z',
  zoneScore: '1',
  yields: 'Makes 4 servings',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      name: 'Vinaigrette',
      ingredients: [
        ['3 tbsp', 'olive oil'],
        ['1 tbsp', 'white wine vinegar'],
        ['1 tsp', 'Dijon mustard'],
        ['1 tbsp', 'capers, chopped'],
        ['2 tbsp', 'parsley, chopped'],
        ['1 tbsp', 'chives, chopped'],
        ['', 'Salt'],
        ['', 'Black pepper'],
      ],
      steps: [
        'Whisk the oil, vinegar and mustard until they are smooth, then stir in the capers and herbs and season.',
      ],
    },
    {
      name: 'Salad',
      ingredients: [
        ['1 lb', 'asparagus, trimmed'],
        ['2', 'hard-boiled eggs, chopped'],
        ['', 'Shaved Parmesan, to serve'],
      ],
      steps: [
        'Boil the asparagus in salted water for 2 to 3 minutes, cool it in ice water and pat it dry. Lay it on a plate, spoon over the vinaigrette and top with eggs and Parmesan.',
      ],
    },
  ],
};
