/*
 * Keeps an olive and anchovy spread as one part with two steps, the second of which also covers
 * serving and storage.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The oil is held back from the pulsing and stirred in by hand, which keeps the paste coarse. The
 * 4-day limit stands only in the step text.
 */
export const oliveAndAnchovyTapenade: RecipeSource = {
  slug: 'olive-and-anchovy-tapenade',
  uuid: '30b32c9b-a343-4011-ab54-895fec93dac2',
  title: 'Olive and anchovy tapenade',
  mealType: 'Snack',
  published: '2026-01-12T22:39:36.201Z',
  author: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['1½ cups', 'Kalamata olives, pitted'],
        ['4', 'anchovy fillets'],
        ['2 tbsp', 'capers, rinsed'],
        ['1 clove', 'garlic'],
        ['1 tbsp', 'lemon juice'],
        ['2 tbsp', 'parsley'],
        ['¼ cup', 'olive oil'],
      ],
      steps: [
        'Pulse everything but the oil to a coarse paste.',
        'Stir in the oil. Serve it with cucumber, fennel or seed crackers, and keep the rest in the fridge for up to 4 days.',
      ],
    },
  ],
};
