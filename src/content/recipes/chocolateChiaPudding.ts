/*
 * Divides a chilled dessert-like breakfast into the pudding itself and a topping added at serving
 * time.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * Cocoa is whisked with a little milk first because it clumps in a full cup of cold liquid. The
 * topping part begins only after the 4 hours of chilling. It shares the pudding between 2 glasses,
 * so each holds 2 tablespoons of chia.
 */
export const chocolateChiaPudding: RecipeSource = {
  slug: 'chocolate-chia-pudding',
  uuid: 'ad14959e-4984-4126-a8c2-54ddc573b476',
  title: 'Chocolate chia pudding',
  mealType: 'Breakfast',
  published: '2026-03-23T14:24:20.160Z',
  zoneScore: '10',
  author: 'Lena Castell',
  parts: [
    {
      name: 'Pudding',
      ingredients: [
        ['¼ cup', 'chia seeds'],
        ['1 cup', 'unsweetened almond milk'],
        ['1 tbsp', 'unsweetened cocoa powder'],
      ],
      steps: [
        'Whisk the cocoa with a little of the milk until there are no lumps.',
        'Add the other milk and the chia seeds, and whisk well.',
        'Wait for 10 minutes and whisk once more, so that the seeds do not clump.',
        'Cover and chill for at least 4 hours.',
      ],
    },
    {
      name: 'Topping',
      ingredients: [
        ['', 'Raspberries'],
        ['', 'Cacao nibs'],
      ],
      steps: ['Stir the pudding and share it between 2 glasses.', 'Top it with raspberries and cacao nibs.'],
    },
  ],
};
