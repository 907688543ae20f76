/*
 * Presents a cold salad in which cooked cauliflower is folded into a ready-mixed dressing, then
 * chilled.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The cauliflower cools before it is folded in, since heat would make the mayonnaise split and
 * turn oily. Mayonnaise, mustard and vinegar add up to 10 tablespoons of dressing for 6 servings.
 * The title has typographic quotes, while the slug keeps to plain lowercase letters and hyphens.
 */
export const cauliflowerNoPotatoSalad: RecipeSource = {
  slug: 'cauliflower-no-potato-salad',
  uuid: '2da7bf09-f048-48e3-b82f-7cc4aa51960c',
  title: 'Cauliflower “no potato” salad',
  mealType: 'Side',
  published: '2026-01-26T23:58:18.223Z',
  zoneScore: '1',
  yields: 'Makes 6 servings',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['1 head', 'cauliflower, in small florets'],
        ['3', 'hard-boiled eggs, chopped'],
        ['2 stalks', 'celery, diced'],
        ['¼ cup', 'red onion, finely diced'],
        ['¼ cup', 'dill pickles, diced'],
        ['½ cup', 'mayonnaise made with avocado oil'],
        ['1 tbsp', 'Dijon mustard'],
        ['1 tbsp', 'apple cider vinegar'],
        ['2 tbsp', 'dill, chopped'],
        ['½ tsp', 'paprika'],
        ['½ tsp', 'salt'],
        ['¼ tsp', 'black pepper'],
      ],
      steps: [
        'Steam the cauliflower for 8 minutes, until a knife goes in easily, and let it cool.',
        'Stir mayonnaise, mustard, vinegar, salt and pepper in a large bowl.',
        'Fold in the cauliflower, eggs, celery, onion, pickles and dill.',
        'Chill for an hour and dust with paprika.',
      ],
    },
  ],
};
