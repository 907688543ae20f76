/*
 * Keeps a no-cook breakfast recipe as static data in one part.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The powder is shaken smooth before the chia goes in, because the seeds swell and thicken the
 * milk. The shake after 10 minutes breaks up clumps before the long chill.
 */
export const proteinChiaPudding: RecipeSource = {
  slug: 'protein-chia-pudding',
  uuid: 'bb84a241-fd0d-4ccf-a044-0ea3fffb06cf',
  title: 'Protein chia pudding',
  mealType: 'Breakfast',
  published: '2026-01-05T21:01:49.583Z',
  zoneScore: '10',
  author: 'Paula Okafor',
  parts: [
    {
      ingredients: [
        ['3 tbsp', 'chia seeds'],
        ['1 cup', 'unsweetened almond milk'],
        ['1 scoop', 'unsweetened vanilla protein powder'],
        ['½ cup', 'berries'],
        ['1 tbsp', 'almond butter'],
      ],
      steps: [
        'Shake the milk and the protein powder in a jar until it is smooth.',
        'Add the chia seeds and shake again.',
        'Shake once more after 10 minutes, and chill it for 4 hours or overnight.',
        'Top it with berries and almond butter.',
      ],
    },
  ],
};
