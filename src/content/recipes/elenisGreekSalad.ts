/*
 * Data for a tomato and feta salad that needs no cooking step.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The title uses the curly apostrophe ’, which the slug drops: Eleni’s becomes elenis. A straight
 * one would end the single-quoted string unless it were escaped. The feta goes on after the salad
 * has stood in its dressing, so the slices are not broken by tossing.
 */
export const elenisGreekSalad: RecipeSource = {
  slug: 'elenis-greek-salad',
  uuid: '70721b2d-c00d-4e65-8c17-0fd3618e59a5',
  title: 'Eleni’s Greek salad',
  mealType: 'Lunch',
  published: '2026-02-03T00:04:27.052Z',
  zoneScore: '8',
  author: 'Team Tidera',
  parts: [
    {
      ingredients: [
        ['4', 'ripe tomatoes, in wedges'],
        ['1', 'cucumber, in thick half moons'],
        ['1', 'green bell pepper, in rings'],
        ['½', 'red onion, thinly sliced'],
        ['½ cup', 'Kalamata olives'],
        ['6 oz', 'feta, in thick slices'],
        ['1 cup', 'cooked chickpeas'],
        ['¼ cup', 'extra virgin olive oil'],
        ['2 tbsp', 'red wine vinegar'],
        ['', 'Dried oregano'],
        ['', 'Salt'],
      ],
      steps: [
        'Put the tomatoes, cucumber, pepper, onion, olives and chickpeas in a wide bowl.',
        'Dress them with oil, vinegar and a little salt, and let them stand for 5 minutes.',
        'Lay the feta on top, and crumble oregano over it.',
      ],
    },
  ],
};
