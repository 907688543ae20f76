/*
 * Builds a wrap from three parts: roasted broccoli, a chickpea filling, and the assembly that uses
 * both. The first two do not depend on each other, but the third needs their results, so it comes
 * last.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The assembly step names the chickpeas and broccoli without listing them again, since they belong
 * to the earlier parts; renaming or dropping a part means changing that step too. The 4 tortillas
 * match the 4 wraps in yields, so each takes about a cup of the raw florets. The hot sauce goes on
 * after roasting, which keeps it from burning in the oven.
 */
export const buffaloBroccoliTahiniChickpeaWrap: RecipeSource = {
  slug: 'buffalo-broccoli-tahini-chickpea-wrap',
  uuid: '7d8e43db-5bb6-452e-9448-3bd5d45d44d1',
  title: 'Buffalo broccoli wrap with tahini chickpeas',
  mealType: 'Dinner',
  published: '2025-10-20T21:58:44.144Z',
  zoneScore: '8',
  yields: 'Makes 4 wraps',
  author: 'Noor Haddad',
  parts: [
    {
      name: 'Buffalo broccoli',
      ingredients: [
        ['4 cups', 'small broccoli florets'],
        ['1 tbsp', 'avocado oil'],
        ['¼ tsp', 'garlic powder'],
        ['2 tbsp', 'hot sauce'],
        ['1 tbsp', 'melted butter'],
      ],
      steps: [
        'Heat the oven to 425 °F. Toss the broccoli with oil and garlic powder.',
        'Roast it for 18 minutes until the tips are brown.',
        'Mix hot sauce and butter and turn the broccoli in it.',
      ],
    },
    {
      name: 'Tahini chickpeas',
      ingredients: [
        ['1 can', 'chickpeas, drained and rinsed'],
        ['3 tbsp', 'tahini'],
        ['2 tbsp', 'lemon juice'],
        ['2 tbsp', 'water'],
        ['1 stalk', 'celery, finely diced'],
        ['1 pinch', 'salt'],
      ],
      steps: [
        'Crush the chickpeas with a fork.',
        'Stir the tahini with lemon juice, water and salt until it is smooth.',
        'Fold in the chickpeas and the celery.',
      ],
    },
    {
      name: 'Wraps',
      ingredients: [
        ['4', 'large low-carb tortillas'],
        ['2 cups', 'shredded romaine'],
        ['1', 'carrot, grated'],
        ['½', 'avocado, sliced'],
        ['2', 'scallions, sliced'],
      ],
      steps: [
        'Spread the chickpeas on the tortillas and top them with broccoli, romaine, carrot, avocado and scallions.',
        'Fold in the sides and roll them up tightly.',
      ],
    },
  ],
};
