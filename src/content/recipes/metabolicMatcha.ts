/*
 * Keeps a blended hot matcha drink as a short record, with one part and two steps.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The matcha is whisked with its own ¼ cup of water before it meets the milk. The lid stays ajar
 * because steam from hot liquid builds up pressure in a closed blender.
 */
export const metabolicMatcha: RecipeSource = {
  slug: 'metabolic-matcha',
  uuid: '7b04c5d3-c80c-4b1d-a881-40ca006625e0',
  title: 'Metabolic matcha',
  mealType: 'Beverage',
  published: '2025-12-15T21:23:37.679Z',
  author: 'Noor Haddad',
  guide: 'Noor Haddad',
  parts: [
    {
      ingredients: [
        ['1 tsp', 'matcha'],
        ['¼ cup', 'water at 175 °F'],
        ['1 cup', 'unsweetened almond milk'],
        ['1 scoop', 'unflavored collagen powder'],
        ['1 tsp', 'MCT or coconut oil'],
        ['¼ tsp', 'cinnamon'],
      ],
      steps: [
        'Whisk matcha and water until it foams.',
        'Warm the milk and blend it with the matcha, collagen, oil and cinnamon for 20 seconds, with the lid ajar so that steam can escape.',
      ],
    },
  ],
};
