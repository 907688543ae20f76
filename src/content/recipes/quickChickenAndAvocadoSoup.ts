/*
 * Records a one-pot lunch soup as static data, its steps ordered so that the same broth cooks
 * first the chicken and then the vegetables.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The chicken leaves the pot after cooking so that it can be shredded while the vegetables simmer.
 * Keep the 165 °F check beside the 15 minutes, since thick pieces take longer. The avocado goes
 * into the bowls and not into the pot, where it would turn mushy.
 */
export const quickChickenAndAvocadoSoup: RecipeSource = {
  slug: 'quick-chicken-and-avocado-soup',
  uuid: '05c0cab1-003c-43d1-a05d-b90d30b667de',
  title: 'Quick chicken and avocado soup',
  mealType: 'Lunch',
  published: '2026-03-09T22:57:11.512Z',
  zoneScore: '10',
  author: 'Paula Okafor',
  parts: [
    {
      ingredients: [
        ['1 tbsp', 'olive oil'],
        ['1', 'onion, chopped'],
        ['2 cloves', 'garlic, chopped'],
        ['1', 'jalapeño, seeded and chopped'],
        ['1 tsp', 'ground cumin'],
        ['6 cups', 'low-salt chicken broth'],
        ['1½ lb', 'boneless chicken breast'],
        ['2', 'tomatoes, diced'],
        ['1', 'zucchini, diced'],
        ['½ tsp', 'salt'],
        ['3 tbsp', 'lime juice'],
        ['2', 'avocados, diced'],
        ['½ cup', 'cilantro, chopped'],
        ['3', 'scallions, sliced'],
        ['¼ cup', 'toasted pumpkin seeds'],
      ],
      steps: [
        'Soften the onion, garlic and jalapeño in the oil for 5 minutes, and stir in the cumin.',
        'Add the broth, chicken and salt and bring it to a simmer.',
        'Cook gently for 15 minutes, until the chicken reaches 165 °F, and take it out.',
        'Simmer the tomatoes and zucchini in the broth for 5 minutes.',
        'Shred the chicken with two forks and return it with the lime juice.',
        'Share the avocado among the bowls, ladle the soup over it and top with cilantro, scallions and pumpkin seeds.',
      ],
    },
  ],
};
