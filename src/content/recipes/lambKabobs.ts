/*
 * Models the kabobs as two named parts that are worked through in array order, first the marinade
 * and then the skewers.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The marinade steps already use the lamb that is listed under the second part, so the parts
 * depend on each other. The 8 in the yield matches the 8 skewers in the steps; change both
 * together.
 */
export const lambKabobs: RecipeSource = {
  slug: 'lamb-kabobs',
  uuid: '328faf11-ce21-4db1-8426-878e2a2caac4',
  title: 'Lamb kabobs',
  mealType: 'Lunch',
  published: '2025-10-20T21:57:46.486Z',
  yields: 'Makes 8 kabobs',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      name: 'Marinade',
      ingredients: [
        ['3 tbsp', 'olive oil'],
        ['2 tbsp', 'lemon juice'],
        ['3 cloves', 'garlic, grated'],
        ['1 tbsp', 'ground cumin, and 1 tsp salt'],
      ],
      steps: ['Stir everything together.', 'Turn the lamb in it and chill it for at least 2 hours.'],
    },
    {
      name: 'Kabobs',
      ingredients: [
        ['2 lb', 'boneless leg of lamb, in 1½-inch cubes'],
        ['1', 'red onion, in wedges'],
        ['2', 'bell peppers, in squares'],
      ],
      steps: [
        'Thread the lamb, onion and peppers on 8 skewers.',
        'Grill them over high heat for 8 to 10 minutes, and turn them often. The lamb is done at 145 °F. Let it rest for 3 minutes.',
      ],
    },
  ],
};
