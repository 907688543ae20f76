/*
 * Defines a roasted side dish as one data object with a single unnamed part.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The tray roasts for 28 to 30 minutes in all: 20 first, then 8 to 10 more. The chestnuts are
 * already cooked, so they join for the second stretch and would dry out in the first. The vinegar
 * comes after the oven.
 */
export const roastedBrusselsSproutsWithChestnutsAndBacon: RecipeSource = {
  slug: 'roasted-brussels-sprouts-with-chestnuts-and-bacon',
  uuid: 'd08f628c-80b4-4f5e-a522-758851d8bb31',
  title: 'Roasted Brussels sprouts with chestnuts and bacon',
  mealType: 'Side',
  published: '2025-11-24T20:54:02.116Z',
  yields: 'Makes 6 servings',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['2 lb', 'Brussels sprouts, halved'],
        ['4 slices', 'thick bacon, diced'],
        ['2 tbsp', 'olive oil'],
        ['½ tsp', 'salt'],
        ['½ cup', 'cooked chestnuts, quartered'],
        ['1 tbsp', 'balsamic vinegar'],
      ],
      steps: [
        'Heat the oven to 425 °F.',
        'Toss the sprouts with oil and salt on a large tray.',
        'Turn them cut side down and scatter the bacon around them.',
        'Roast for 20 minutes.',
        'Add the chestnuts and stir.',
        'Roast for 8 to 10 more minutes, until the sprouts are crisp and the bacon is done.',
        'Sprinkle with vinegar and serve at once.',
      ],
    },
  ],
};
