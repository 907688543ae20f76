/*
 * States a quick side dish as one unnamed part, so its ingredients and steps stand without a
 * heading of their own.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The ice water is set out before the beans go in, because the 3 minutes of boiling leave no
 * slack: beans that wait in their own heat go soft. They are dried before the oil so that it
 * clings.
 */
export const blanchedGreenBeansWithDukkah: RecipeSource = {
  slug: 'blanched-green-beans-with-dukkah',
  uuid: 'd723fb29-0501-4c9f-99df-07f0af4a327a',
  title: 'Blanched green beans with dukkah',
  mealType: 'Side',
  published: '2025-12-08T21:29:18.093Z',
  zoneScore: '9',
  author: 'Team Tidera',
  parts: [
    {
      ingredients: [
        ['1 lb', 'green beans, trimmed'],
        ['1 tbsp', 'olive oil'],
        ['3 tbsp', 'dukkah'],
        ['', 'Lemon juice'],
        ['', 'Flaky salt'],
      ],
      steps: [
        'Bring a large pot of salted water to a boil, and fill a bowl with ice water.',
        'Boil the beans for 3 minutes, until they are bright green and still crisp.',
        'Cool them in the ice water, drain them and pat them dry.',
        'Toss them with olive oil and lemon juice, and scatter dukkah and salt on top.',
      ],
    },
  ],
};
