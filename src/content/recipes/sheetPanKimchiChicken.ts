/*
 * Stores a one-tray dinner as static data, with steps that add each ingredient to the oven
 * according to how long it needs.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The chicken roasts for 35 to 40 minutes: 20 alone, then 15 to 20 with the vegetables. The kimchi
 * entry is used twice, its juice in the marinade and the cabbage for the last 5 minutes, so it
 * doesn't scorch. The 165 °F mark decides when the thighs are done, not the clock.
 */
export const sheetPanKimchiChicken: RecipeSource = {
  slug: 'sheet-pan-kimchi-chicken',
  uuid: 'a82a7f39-1d38-4207-a9b1-ea4d3651045c',
  title: 'Sheet pan kimchi chicken',
  mealType: 'Dinner',
  published: '2026-03-02T23:06:45.774Z',
  zoneScore: '9',
  author: 'Noor Haddad',
  parts: [
    {
      ingredients: [
        ['2 lb', 'bone-in chicken thighs'],
        ['1 cup', 'kimchi, chopped, with 2 tbsp of its juice'],
        ['2 tbsp', 'coconut aminos'],
        ['1 tbsp', 'toasted sesame oil'],
        ['1 tbsp', 'rice vinegar'],
        ['2 cloves', 'garlic, grated'],
        ['1 tbsp', 'ginger, grated'],
        ['1 lb', 'broccoli, in florets'],
        ['1', 'red onion, in wedges'],
        ['1 tbsp', 'avocado oil'],
        ['½ tsp', 'salt'],
        ['2', 'scallions, sliced'],
        ['1 tbsp', 'sesame seeds'],
      ],
      steps: [
        'Stir the kimchi juice, coconut aminos, sesame oil, vinegar, garlic and ginger. Turn the chicken in this and chill it for at least 20 minutes.',
        'Heat the oven to 425 °F. Lay the chicken on a large tray, skin up, and roast it for 20 minutes.',
        'Toss broccoli and onion with avocado oil and salt, and spread them around the chicken.',
        'Roast for 15 to 20 more minutes, until the chicken reaches 165 °F. Add the kimchi for the last 5 minutes.',
        'Scatter scallions and sesame on top.',
      ],
    },
  ],
};
