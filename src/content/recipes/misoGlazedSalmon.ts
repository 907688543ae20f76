/*
 * Breaks the salmon dinner into glaze, fish and bok choy, three named parts in working order, with
 * the broiler set up beforehand in the preparation field.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The glaze is used in two halves, one before the 15 minutes in the fridge and one just before
 * broiling, so the first part has to stay ahead of the second. The 4 fillets match the 4 servings.
 * The 2 tablespoons of water for steaming appear only in the step text, not among the ingredients.
 * The last part also plates the whole dish.
 */
export const misoGlazedSalmon: RecipeSource = {
  slug: 'miso-glazed-salmon',
  uuid: '780c01a5-3077-454f-bc79-acbcf6bdb401',
  title: 'Miso-glazed salmon',
  mealType: 'Lunch',
  published: '2025-10-13T21:14:40.811Z',
  zoneScore: '9',
  yields: 'Makes 4 servings',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  preparation: 'Heat the broiler, with a rack 6 inches below it',
  parts: [
    {
      name: 'Glaze',
      ingredients: [
        ['2 tbsp', 'white miso'],
        ['1 tbsp', 'coconut aminos'],
        ['1 tbsp', 'rice vinegar'],
        ['1 tsp', 'toasted sesame oil'],
        ['1 tsp', 'ginger, grated'],
      ],
      steps: ['Whisk everything until it is smooth.'],
    },
    {
      name: 'Salmon',
      ingredients: [
        ['4', 'salmon fillets, 6 oz each'],
        ['1 tsp', 'avocado oil'],
      ],
      steps: [
        'Lay the salmon on an oiled, lined tray, skin down, and brush it with half of the glaze.',
        'Let it stand in the fridge for 15 minutes.',
        'Brush on the other glaze and broil for 8 to 10 minutes, until it is brown and flakes with a fork.',
      ],
    },
    {
      name: 'Bok choy',
      ingredients: [
        ['4', 'small heads of bok choy, halved'],
        ['1 tbsp', 'avocado oil'],
        ['2 cloves', 'garlic, sliced'],
        ['2', 'scallions, sliced'],
        ['1 tbsp', 'sesame seeds'],
      ],
      steps: [
        'Fry the bok choy in the oil, cut side down, for 3 minutes. Add garlic and 2 tablespoons of water, cover and steam for 2 minutes.',
        'Serve the salmon on the bok choy with scallions and sesame.',
      ],
    },
  ],
};
