/*
 * Entry for a recipe whose real instructions are on an outside page.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The one ingredient and the one step are mere pointers, so they belong together with
 * hasOutsidePage and the preparation text.
 */
export const dukkah: RecipeSource = {
  slug: 'dukkah',
  uuid: '8512e1f2-7079-4fb4-b236-a9bde5913e68',
  title: 'Dukkah',
  mealType: 'Side',
  published: '2025-02-14T03:37:29.617Z',
  zoneScore: '10',
  author: 'Samir Aydin',
  preparation: 'The whole recipe is behind the button above',
  hasOutsidePage: true,
  parts: [
    {
      ingredients: [['', 'Nuts, seeds and spices, as the linked recipe lists them']],
      steps: ['Follow the steps of the linked recipe.'],
    },
  ],
};
