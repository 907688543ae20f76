/*
 * Defines the flaxseed loaf as static data, from the dry and wet mixtures to the baked and cooled
 * bread.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The title has no "keto" while the slug does, so neither can be derived from the other. The
 * batter rests for 3 minutes because ground flaxseed takes up water and thickens. Slicing waits
 * until the loaf is cool.
 */
export const ketoFlaxseedBread: RecipeSource = {
  slug: 'keto-flaxseed-bread',
  uuid: 'ae05b751-78c3-4fbf-8f00-8fe4250d3ee7',
  title: 'Flaxseed bread',
  mealType: 'Snack',
  published: '2026-01-12T22:37:45.845Z',
  yields: 'Makes 1 loaf of 14 slices',
  author: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['2 cups', 'ground golden flaxseed'],
        ['½ cup', 'almond flour'],
        ['1 tbsp', 'baking powder'],
        ['1 tsp', 'salt'],
        ['5', 'large eggs'],
        ['½ cup', 'water'],
        ['⅓ cup', 'olive oil'],
        ['1 tbsp', 'apple cider vinegar'],
        ['1 tbsp', 'sesame seeds'],
      ],
      steps: [
        'Heat the oven to 350 °F and line a loaf pan.',
        'Mix the flaxseed, almond flour, baking powder and salt.',
        'Beat the eggs for 1 minute, then whisk in water, oil and vinegar.',
        'Stir both together and let the batter thicken for 3 minutes.',
        'Fill the pan and press on the sesame seeds.',
        'Bake for 45 to 50 minutes, until the middle springs back, and let the loaf cool before you slice it.',
      ],
    },
  ],
};
