/*
 * Holds a thin cinnamon cracker recipe as one part, from rubbed crumbs to a rolled and baked
 * dough.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The butter is listed cold because it is rubbed into crumbs and should not melt into the flour.
 * The honey then binds them. Two parchment sheets keep the dough from sticking, and the upper one
 * comes off before cutting.
 */
export const paleoGrahamCrackers: RecipeSource = {
  slug: 'paleo-graham-crackers',
  uuid: '1d4b80ad-b4fb-4b37-96c8-32b64def58d5',
  title: 'Paleo graham crackers',
  mealType: 'Snack',
  published: '2026-03-02T23:08:34.735Z',
  yields: 'Makes 20 crackers',
  author: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['2 cups', 'almond flour'],
        ['2 tsp', 'cinnamon'],
        ['3 tbsp', 'cold butter, in cubes'],
        ['2 tbsp', 'honey'],
      ],
      steps: [
        'Heat the oven to 325 °F.',
        'Rub flour, cinnamon and butter to fine crumbs.',
        'Knead in the honey until the dough holds together.',
        'Roll it out ⅛ inch thin between two sheets of parchment.',
        'Take off the upper sheet, cut squares and prick them with a fork.',
        'Bake for 14 to 16 minutes until the edges are brown, and let them cool on the tray, where they turn crisp.',
      ],
    },
  ],
};
