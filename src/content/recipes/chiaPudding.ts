/*
 * Describes a stirred pudding that sets in the fridge, with the toppings kept for the end.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The 4 tablespoons of chia over 2 servings give the two spoons that whyWeLoveIt speaks of, so the
 * three texts need to agree. The second stir breaks up seeds that have begun to swell and stick
 * together.
 */
export const chiaPudding: RecipeSource = {
  slug: 'chia-pudding',
  uuid: '7c6869db-58ea-4343-86fb-7873cecf3f8f',
  title: 'Chia pudding',
  mealType: 'Breakfast',
  published: '2025-12-15T21:18:38.887Z',
  zoneScore: '10',
  yields: 'Makes 2 servings',
  author: 'Team Tidera',
  whyWeLoveIt: 'Two spoons of chia have more fiber than a bowl of oatmeal. It waits for you in the fridge.',
  parts: [
    {
      ingredients: [
        ['4 tbsp', 'chia seeds'],
        ['1 cup', 'unsweetened almond milk'],
        ['¼ cup', 'plain Greek yogurt'],
        ['½ tsp', 'vanilla extract'],
        ['1 pinch', 'cinnamon'],
        ['½ cup', 'raspberries'],
        ['', 'Chopped almonds'],
      ],
      steps: [
        'Stir chia, milk, yogurt, vanilla and cinnamon.',
        'Stir again after 5 minutes, so that nothing clumps.',
        'Chill for 2 hours or overnight.',
        'Top with raspberries and almonds.',
      ],
    },
  ],
};
