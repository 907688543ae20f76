/*
 * Holds a recipe for flat spinach breads as one data object, from blended batter to pan.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * At ¼ cup of batter each, 7 tortillas take 1¾ cups in total, so a new pour size changes yields
 * too. The 5-minute rest lets the psyllium husk swell and bind the batter, and without it the
 * tortillas tear easily.
 */
export const spinachTortillaWraps: RecipeSource = {
  slug: 'spinach-tortilla-wraps',
  uuid: '7b0ffac6-3387-4977-998e-bb8762f20013',
  title: 'Spinach tortilla wraps',
  mealType: 'Snack',
  published: '2026-04-20T23:57:45.292Z',
  yields: 'Makes 7 tortillas',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['3 cups', 'baby spinach'],
        ['4', 'large eggs'],
        ['¼ cup', 'water'],
        ['½ cup', 'almond flour'],
        ['¼ cup', 'tapioca starch'],
        ['1 tbsp', 'psyllium husk powder'],
        ['1 tbsp', 'olive oil'],
        ['½ tsp', 'salt'],
        ['¼ tsp', 'garlic powder'],
      ],
      steps: [
        'Blend the spinach, eggs and water until it is smooth.',
        'Add everything else and blend again.',
        'Let the batter stand for 5 minutes.',
        'Pour ¼ cup of it into a nonstick pan over medium heat and tilt the pan to spread it thinly.',
        'Cook it for 2 minutes on each side. Stack the tortillas under a towel, so that they stay soft.',
      ],
    },
  ],
};
