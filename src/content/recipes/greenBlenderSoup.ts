/*
 * A blended vegetable soup in two named parts: the soup itself and a topping that is added in the
 * bowl.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The greens go in after the 10 minutes of simmering because they need just enough heat to wilt.
 * The lid stays ajar since steam from hot soup can build up pressure in a closed blender. Olive
 * oil appears in both parts, 2 tbsp and 1 tbsp, so 3 in all. For 4 servings, the ¼ cup of yogurt
 * comes to 1 tbsp a bowl.
 */
export const greenBlenderSoup: RecipeSource = {
  slug: 'green-blender-soup',
  uuid: '1119bc41-13d9-4407-b4ba-bb48d49844c8',
  title: 'Green blender soup',
  mealType: 'Lunch',
  published: '2026-03-30T22:26:53.163Z',
  zoneScore: '9',
  yields: 'Makes 4 servings',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      name: 'Soup',
      ingredients: [
        ['2 tbsp', 'olive oil'],
        ['1', 'leek, sliced'],
        ['2 cloves', 'garlic, sliced'],
        ['1', 'zucchini, sliced'],
        ['3 cups', 'broccoli florets'],
        ['4 cups', 'low-salt vegetable broth'],
        ['4 cups', 'baby spinach'],
        ['½ cup', 'parsley'],
        ['1 can', 'white beans, drained and rinsed'],
        ['1 tbsp', 'lemon juice'],
        ['', 'Salt and pepper'],
      ],
      steps: [
        'Soften the leek and garlic in the oil for 5 minutes. Add zucchini, broccoli, beans and broth and simmer for 10 minutes.',
        'Stir in the spinach and parsley until they wilt. Blend the soup until it is smooth, with the lid ajar so that steam can escape, and season it with lemon juice, salt and pepper.',
      ],
    },
    {
      name: 'Topping',
      ingredients: [
        ['¼ cup', 'plain Greek yogurt'],
        ['2 tbsp', 'toasted pumpkin seeds'],
        ['1 tbsp', 'olive oil'],
        ['', 'Chili flakes'],
      ],
      steps: ['Swirl yogurt and oil into each bowl, and scatter seeds and chili flakes on top.'],
    },
  ],
};
