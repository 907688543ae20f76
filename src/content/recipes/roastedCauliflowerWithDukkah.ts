/*
 * Describes a roasted side dish as static data and adds a short text on why it is worth eating.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * whyWeLoveIt names the dukkah, so reword it if that ingredient changes. The room between the
 * florets lets steam escape, and without it they would soften instead of browning. The dukkah goes
 * on after roasting, as its nuts and seeds would burn.
 */
export const roastedCauliflowerWithDukkah: RecipeSource = {
  slug: 'roasted-cauliflower-with-dukkah',
  uuid: '7a14b661-920f-409c-93b0-b4ec7279bba1',
  title: 'Roasted cauliflower with dukkah',
  mealType: 'Side',
  published: '2026-02-23T22:41:18.649Z',
  zoneScore: '8',
  author: 'Team Tidera',
  whyWeLoveIt:
    'Dukkah makes a plain tray of vegetables taste like a dish of its own, and its nuts and seeds bring fat and fiber that slow glucose down.',
  parts: [
    {
      ingredients: [
        ['1 large head', 'cauliflower, in florets'],
        ['3 tbsp', 'olive oil'],
        ['½ tsp', 'salt'],
        ['¼ cup', 'dukkah'],
        ['½ cup', 'plain Greek yogurt'],
      ],
      steps: [
        'Heat the oven to 425 °F.',
        'Toss the cauliflower with the oil and salt.',
        'Spread it on a large tray with room between the florets.',
        'Roast it for 25 to 30 minutes until the edges are dark brown, and turn it once.',
        'Spread the yogurt on a plate.',
        'Pile the cauliflower on top and scatter the dukkah over it.',
      ],
    },
  ],
};
