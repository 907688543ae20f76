/*
 * An herb salad with hemp hearts, stored as data and made in one bowl.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The dressing is whisked in the serving bowl itself, so it has to come first. "Spices" there
 * stands for the cumin and allspice. Nothing is cooked, so the chickpeas are listed as already
 * cooked, and the 15 minutes of standing give the flavors time to blend.
 */
export const hempTaboulehSalad: RecipeSource = {
  slug: 'hemp-tabouleh-salad',
  uuid: 'f9375bdd-de90-480c-b52f-a96a77c28229',
  title: 'Hemp tabouleh salad',
  mealType: 'Lunch',
  published: '2026-04-13T23:27:33.301Z',
  yields: 'Makes 4 servings',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['1 cup', 'hemp hearts'],
        ['2 cups', 'parsley, finely chopped'],
        ['½ cup', 'mint, finely chopped'],
        ['2', 'tomatoes, seeded and diced'],
        ['1', 'cucumber, diced'],
        ['3', 'scallions, thinly sliced'],
        ['½ cup', 'cooked chickpeas'],
        ['¼ cup', 'olive oil'],
        ['3 tbsp', 'lemon juice'],
        ['1 clove', 'garlic, grated'],
        ['½ tsp', 'ground cumin'],
        ['¼ tsp', 'ground allspice'],
        ['½ tsp', 'salt'],
        ['¼ tsp', 'black pepper'],
      ],
      steps: [
        'Whisk the oil, lemon juice, garlic, spices, salt and pepper in a large bowl.',
        'Add everything else and toss it well.',
        'Let it stand for 15 minutes before you serve it.',
      ],
    },
  ],
};
