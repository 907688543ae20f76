/*
 * Defines a no-bake snack whose batch size, nut count and step text are tied together by number.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The limit of 4 Brazil nuts is for the whole batch: over 12 balls it is a third of a nut each.
 * Doubling the recipe doubles the nuts as well, so the row and the first step need to change
 * together. The count of 12 also appears twice, in yields and in the last step.
 */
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
        ['4', 'Brazil nuts, no more'],
        ['1¼ cups', 'almond flour'],
        ['¼ cup', 'almond butter'],
        ['2 tbsp', 'maple syrup'],
        ['1 tsp', 'vanilla extract'],
        ['1 pinch', 'salt'],
        ['3 tbsp', 'dark chocolate chips'],
      ],
      steps: [
        'Chop the Brazil nuts finely. They are so rich in selenium that four are enough for the whole batch.',
        'Mix them with everything but the chocolate, and add a teaspoon of water if the dough crumbles. Knead in the chips.',
        'Roll into 12 balls and chill for half an hour.',
      ],
    },
  ],
};
