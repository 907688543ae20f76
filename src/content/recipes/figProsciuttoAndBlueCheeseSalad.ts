/*
 * Static data for a composed salad with a warm-weather fruit, cured ham and cheese.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The last step holds advice for pregnancy and weak immunity that concerns two ingredients, the
 * prosciutto and the blue cheese, so a change to either means rereading that sentence. The
 * dressing is whisked before it meets the arugula, so that oil and acid coat the leaves together.
 */
export const figProsciuttoAndBlueCheeseSalad: RecipeSource = {
  slug: 'fig-prosciutto-and-blue-cheese-salad',
  uuid: 'a7c04bd2-e3f2-4b91-92e0-1cbb66bc9f5b',
  title: 'Fig, prosciutto and blue cheese salad',
  mealType: 'Lunch',
  published: '2025-12-15T21:21:01.682Z',
  zoneScore: '7',
  author: 'Team Tidera',
  parts: [
    {
      ingredients: [
        ['5 oz', 'arugula'],
        ['4', 'fresh figs, quartered'],
        ['4 slices', 'prosciutto'],
        ['2 oz', 'blue cheese, crumbled'],
        ['¼ cup', 'walnuts, toasted'],
        ['2 tbsp', 'olive oil'],
        ['', 'Balsamic vinegar'],
        ['', 'Lemon juice'],
        ['', 'Fresh thyme'],
        ['', 'Salt'],
        ['', 'Black pepper'],
      ],
      steps: [
        'Whisk the olive oil with a dash of balsamic vinegar and lemon juice, and season it.',
        'Toss the arugula with the dressing and spread it on a plate.',
        'Tear the prosciutto over it, and add figs, blue cheese, walnuts and thyme. If you are pregnant or your immune system is weak, fry the prosciutto until it is crisp, and take a hard cheese.',
      ],
    },
  ],
};
