/*
 * Keeps a bean soup recipe as plain data in a single part.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The chard entry asks for stems and leaves apart because the steps use them at different times:
 * the stems cook for 8 minutes with the onion, the leaves for just 3 at the end. The crushed beans
 * release starch, which thickens the soup without flour.
 */
export const swissChardAndWhiteBeanSoup: RecipeSource = {
  slug: 'swiss-chard-and-white-bean-soup',
  uuid: '6fd59fd6-8cc7-4726-ba92-cec4146bcab4',
  title: 'Swiss chard and white bean soup',
  mealType: 'Dinner',
  published: '2025-12-01T22:14:09.757Z',
  zoneScore: '9',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['2 tbsp', 'olive oil'],
        ['1', 'onion, chopped'],
        ['4 cloves', 'garlic, sliced'],
        ['1 bunch', 'Swiss chard, stems and leaves apart, sliced'],
        ['2 cans', 'white beans, drained and rinsed'],
        ['5 cups', 'low-salt chicken or vegetable broth'],
        ['1 tbsp', 'lemon juice'],
      ],
      steps: [
        'Soften the onion, garlic and chard stems in the oil for 8 minutes.',
        'Add the beans and broth and simmer for 10 minutes. Crush some of the beans with a spoon, so that the soup thickens.',
        'Stir in the chard leaves for 3 minutes, add the lemon juice and season the soup.',
      ],
    },
  ],
};
