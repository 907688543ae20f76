/*
 * Defines small pizzas with a ground beef base as one part, with the oven temperature given ahead
 * of the steps.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The base bakes twice: 10 minutes bare and 8 to 10 with toppings, so 18 to 20 in all. The rim on
 * the tray holds the fat, which is poured off before the toppings go on. The 4 rounds in the steps
 * match the yield.
 */
export const meatzas: RecipeSource = {
  slug: 'meatzas',
  uuid: 'fe6eb2b2-6ab0-4574-a5aa-f43751233a8e',
  title: 'Meatzas',
  mealType: 'Snack',
  published: '2026-04-13T23:26:35.838Z',
  yields: 'Makes 4 small pizzas',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  preparation: 'Heat the oven to 425 °F',
  parts: [
    {
      ingredients: [
        ['1 lb', 'ground beef'],
        ['1', 'large egg'],
        ['¼ cup', 'grated Parmesan'],
        ['1 tsp', 'dried oregano'],
        ['½ tsp', 'garlic powder'],
        ['½ tsp', 'salt'],
        ['½ cup', 'marinara sauce without added sugar'],
        ['1 cup', 'shredded mozzarella'],
        ['½', 'bell pepper, thinly sliced'],
        ['4', 'mushrooms, sliced'],
        ['¼ cup', 'basil leaves'],
      ],
      steps: [
        'Mix the beef with the egg, Parmesan, oregano, garlic powder and salt.',
        'Press 4 thin rounds onto a lined tray with a rim, and bake them for 10 minutes.',
        'Pour off the fat, and top the rounds with marinara, mozzarella, pepper and mushrooms.',
        'Bake for 8 to 10 more minutes, until the cheese is golden and the meat has reached 160 °F. Scatter basil on top.',
      ],
    },
  ],
};
