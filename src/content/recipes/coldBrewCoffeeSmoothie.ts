/*
 * Stores a coffee smoothie as one part whose only step blends the full list.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The zoneScore is a string, so a plain text sort would put '10' before '9'; convert it to a
 * number before comparing.
 */
export const coldBrewCoffeeSmoothie: RecipeSource = {
  slug: 'cold-brew-coffee-smoothie',
  uuid: '2d4a6e36-136c-4040-81b6-1c9343f02516',
  title: 'Cold brew coffee smoothie',
  mealType: 'Beverage',
  published: '2026-02-16T23:22:06.965Z',
  zoneScore: '10',
  author: 'Paula Okafor',
  parts: [
    {
      ingredients: [
        ['1 cup', 'cold brew coffee'],
        ['½ cup', 'unsweetened almond milk'],
        ['1 scoop', 'vanilla protein powder'],
        ['1 tbsp', 'almond butter'],
        ['1 tbsp', 'chia seeds'],
        ['1 pinch', 'cinnamon'],
        ['1 cup', 'ice'],
      ],
      steps: ['Blend everything until smooth.'],
    },
  ],
};
