/*
 * Holds an overnight breakfast recipe as plain data, with dry and wet ingredients in one list.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The chia and flax soak up the liquid, so the second stir after 10 minutes keeps them from
 * setting in lumps. The curly quotes in the title are part of its text and need no escaping inside
 * the single-quoted string.
 */
export const pumpkinSpiceNoOats: RecipeSource = {
  slug: 'pumpkin-spice-no-oats',
  uuid: 'e437fd7b-6ae8-4e6d-9d9e-21aeb2e76808',
  title: 'Pumpkin spice “no oats”',
  mealType: 'Breakfast',
  published: '2026-04-13T23:28:28.086Z',
  zoneScore: '1',
  yields: 'Makes 2 servings',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['½ cup', 'hemp hearts'],
        ['2 tbsp', 'chia seeds'],
        ['2 tbsp', 'ground flaxseed'],
        ['1½ tsp', 'pumpkin pie spice'],
        ['½ cup', 'pumpkin purée, unsweetened'],
        ['1 cup', 'unsweetened almond milk'],
        ['½ tsp', 'vanilla extract'],
        ['¼ cup', 'pecans, chopped'],
      ],
      steps: [
        'Mix the hemp hearts, chia seeds, flaxseed and spice.',
        'Whisk the pumpkin with the milk and vanilla.',
        'Stir both together.',
        'Wait for 10 minutes and stir again.',
        'Cover and chill overnight.',
        'Serve it cold or warm, with pecans on top.',
      ],
    },
  ],
};
