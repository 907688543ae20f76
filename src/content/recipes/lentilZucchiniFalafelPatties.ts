/*
 * Describes baked lentil patties, with the oven heating kept in its own preparation field and the
 * work itself in one part.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * Because the preparation field already names 400 °F, the baking step gives only the time. The
 * number 12 stands in both the yield and the shaping step, so a new batch size has to change both.
 * Squeezing the zucchini and chilling the mix help the patties hold their shape.
 */
export const lentilZucchiniFalafelPatties: RecipeSource = {
  slug: 'lentil-zucchini-falafel-patties',
  uuid: 'f29c170a-846b-4f2a-9ffd-97aa1a6a9d39',
  title: 'Lentil and zucchini falafel patties',
  mealType: 'Snack',
  published: '2025-12-15T21:19:44.166Z',
  yields: 'Makes 12 patties',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  preparation: 'Heat the oven to 400 °F',
  parts: [
    {
      ingredients: [
        ['1½ cups', 'cooked brown lentils, well drained'],
        ['1', 'medium zucchini, grated and squeezed dry'],
        ['½ cup', 'almond flour'],
        ['¼ cup', 'parsley, chopped'],
        ['¼ cup', 'cilantro, chopped'],
        ['2 cloves', 'garlic'],
        ['1', 'large egg'],
        ['2 tsp', 'ground cumin'],
        ['1 tsp', 'ground coriander'],
        ['¾ tsp', 'salt'],
        ['2 tbsp', 'olive oil'],
      ],
      steps: [
        'Pulse the lentils, herbs, garlic, spices and salt to a coarse paste.',
        'Stir in the zucchini, almond flour and egg.',
        'Let the mix firm up in the fridge for 15 minutes.',
        'Shape 12 patties, lay them on a lined tray and brush them with oil.',
        'Bake for 25 minutes, and turn them halfway.',
      ],
    },
  ],
};
