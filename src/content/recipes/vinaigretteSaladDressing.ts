/*
 * Keeps a shaken salad dressing as static data with a single step.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The mustard helps oil and vinegar hold together. Olive oil turns firm in the fridge, which is
 * why the step asks for warming and a second shake before use.
 */
export const vinaigretteSaladDressing: RecipeSource = {
  slug: 'vinaigrette-salad-dressing',
  uuid: '54d37dbf-615c-492a-8d79-7b8103e20161',
  title: 'Vinaigrette salad dressing',
  mealType: 'Condiment',
  published: '2026-04-06T23:14:10.446Z',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['½ cup', 'olive oil'],
        ['3 tbsp', 'red wine vinegar'],
        ['1 tbsp', 'Dijon mustard'],
        ['1 small clove', 'garlic, grated'],
        ['½ tsp', 'dried oregano'],
        ['¼ tsp', 'salt'],
        ['¼ tsp', 'black pepper'],
      ],
      steps: [
        'Shake everything in a closed jar until it is creamy. It keeps for 4 days in the fridge: let it warm up and shake it again before you use it.',
      ],
    },
  ],
};
