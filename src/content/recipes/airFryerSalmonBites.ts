/*
 * Holds one recipe as a plain object literal that the compiler checks against RecipeSource;
 * nothing is computed here.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The order of the steps matters: the cubes are patted dry before the oil goes on, and the fryer
 * is hot before they go in. A pound for 4 servings gives 4 oz each, so change yields along with
 * the ingredient amounts.
 */
export const airFryerSalmonBites: RecipeSource = {
  slug: 'air-fryer-salmon-bites',
  uuid: '38e0de1f-f119-499e-abcd-144d990b807b',
  title: 'Air fryer salmon bites',
  mealType: 'Side',
  published: '2026-02-23T22:41:54.447Z',
  yields: 'Makes 4 servings',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['1 lb', 'salmon fillet without skin, in 1-inch cubes'],
        ['1 tbsp', 'avocado oil'],
        ['1 tsp', 'smoked paprika'],
        ['', 'Salt and pepper'],
        ['', 'Lemon wedges'],
      ],
      steps: [
        'Pat the salmon dry and toss it with oil, paprika, salt and pepper.',
        'Heat the air fryer to 400 °F.',
        'Cook the cubes in one layer for 6 to 8 minutes, until they flake with a fork, and shake them once.',
        'Serve with lemon.',
      ],
    },
  ],
};
