/*
 * Registers a drink whose real recipe is on an outside page.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The one ingredient line and the one step send the reader to the linked recipe, so amounts aren't
 * kept here.
 */
export const turmericTeaTonic: RecipeSource = {
  slug: 'turmeric-tea-tonic',
  uuid: '0e03cd34-94aa-4a08-8219-4f0e572c0946',
  title: 'Turmeric tea tonic',
  mealType: 'Beverage',
  published: '2025-12-15T21:22:30.614Z',
  author: 'The Slow Kettle',
  preparation: 'The whole recipe is behind the button above',
  hasOutsidePage: true,
  parts: [
    {
      ingredients: [['', 'Turmeric and what else the linked recipe lists']],
      steps: ['Follow the steps of the linked recipe.'],
    },
  ],
};
