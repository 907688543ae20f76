/*
 * Gives a composed salad as two parts, with the leaves laid out first and the dressing shaken
 * afterwards. The final step of the second part joins them.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * Because the dressing step refers back to the salad, the parts need to stay in this order.
 * Pouring at the last moment keeps the acid and salt from wilting the leaves. For 4 servings, the
 * cheese comes to 1 oz each.
 */
export const avocadoRadicchioAndEndiveSalad: RecipeSource = {
  slug: 'avocado-radicchio-and-endive-salad',
  uuid: '9dede69d-943d-4c06-bf81-eb252bbbf7a4',
  title: 'Avocado, radicchio and endive salad',
  mealType: 'Dinner',
  published: '2026-03-16T11:15:38.908Z',
  zoneScore: '10',
  yields: 'Makes 4 servings',
  author: 'Team Tidera',
  parts: [
    {
      name: 'Salad',
      ingredients: [
        ['1 head', 'radicchio'],
        ['2 heads', 'endive'],
        ['2', 'avocados'],
        ['1', 'orange'],
        ['½ cup', 'toasted hazelnuts'],
        ['4 oz', 'goat cheese'],
        ['', 'Parsley'],
      ],
      steps: [
        'Tear the leaves, slice the avocados and the peeled orange, and spread everything on a large plate.',
      ],
    },
    {
      name: 'Dressing',
      ingredients: [
        ['3 tbsp', 'olive oil'],
        ['1 tbsp', 'red wine vinegar'],
        ['1 tsp', 'Dijon mustard'],
        ['1 tsp', 'honey'],
        ['½ tsp', 'salt'],
        ['1 pinch', 'pepper'],
      ],
      steps: ['Shake everything in a jar.', 'Pour it over the salad just before you serve it.'],
    },
  ],
};
