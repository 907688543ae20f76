/*
 * Supplies a tahini dressing as one part, mixed as a paste first and thinned afterwards.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The yield follows from the amounts: 4 tablespoons of tahini, 1 of miso, 2 of lemon juice, 1 of
 * vinegar and 4 of water make 12, which is ¾ cup.
 */
export const misoTahiniDressing: RecipeSource = {
  slug: 'miso-tahini-dressing',
  uuid: '47d68500-6f49-4ed3-8ad6-222594a9b2de',
  title: 'Miso tahini dressing',
  mealType: 'Condiment',
  published: '2026-02-16T23:22:26.340Z',
  yields: 'Makes ¾ cup',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['¼ cup', 'tahini'],
        ['1 tbsp', 'white miso'],
        ['2 tbsp', 'lemon juice'],
        ['1 tbsp', 'rice vinegar'],
        ['1 tsp', 'ginger, grated'],
        ['1 small clove', 'garlic, grated'],
        ['¼ cup', 'warm water'],
      ],
      steps: [
        'Whisk everything but the water to a thick paste.',
        'Whisk in the water, a little at a time, until the dressing runs off the spoon. It keeps for 4 days in the fridge.',
      ],
    },
  ],
};
