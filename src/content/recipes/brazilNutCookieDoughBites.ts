import type { RecipeSource } from '@/content/writing/recipesOf';

export const brazilNutCookieDoughBites: RecipeSource = {
  slug: 'brazil-nut-cookie-dough-bites',
  uuid: 'fbeb3601-a2f2-4742-9461-4c6d35cbfd84',
  title: 'Brazil nut cookie dough bites',
  mealType: 'Snack',
  published: '2026-02-23T22:43:14.238Z',
  zoneScore: '10',
  yields: 'Makes 12',
  author: 'Ines Varga',
  tags: ['Recipes', 'Snacks'],
  film: '13d350b908b5843a2513d6f3800fc8ded3248a4c575b',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['1 cup', 'Brazil nuts'],
        ['½ cup', 'almond flour'],
        ['2 tbsp', 'almond butter'],
        ['1 tbsp', 'maple syrup'],
        ['1 tsp', 'vanilla extract'],
        ['1 pinch', 'salt'],
        ['3 tbsp', 'dark chocolate chips'],
      ],
      steps: [
        'Grind the nuts in a food processor until they are fine.',
        'Add everything but the chocolate and blend to a dough. Knead in the chips.',
        'Roll into 12 balls and chill for half an hour.',
      ],
    },
  ],
};
