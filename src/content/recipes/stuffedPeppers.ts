/*
 * Records a baked lunch as static data in one part, with the vegetable shells and their filling
 * cooked separately before they meet.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * Four peppers cut in half make 8 shells to fill. They bake for 30 minutes in all, 10 empty and 20
 * filled. The first bake is cut side down, which is why a later step turns them over. The turkey
 * is cooked before it goes in, as the second bake mainly heats the filling and browns the cheese.
 */
export const stuffedPeppers: RecipeSource = {
  slug: 'stuffed-peppers',
  uuid: 'd1b39266-01d1-46fb-bc9a-27530f4c8d69',
  title: 'Stuffed peppers',
  mealType: 'Lunch',
  published: '2025-12-15T21:22:50.675Z',
  parts: [
    {
      ingredients: [
        ['4', 'large bell peppers'],
        ['1 tbsp', 'olive oil'],
        ['1', 'onion, chopped'],
        ['2 cloves', 'garlic, chopped'],
        ['1 lb', 'lean ground turkey'],
        ['2 cups', 'cauliflower rice'],
        ['1 cup', 'diced tomatoes'],
        ['1 tsp', 'ground cumin'],
        ['1 tsp', 'smoked paprika'],
        ['½ tsp', 'salt'],
        ['½ cup', 'black beans, drained and rinsed'],
        ['¾ cup', 'shredded cheddar'],
        ['2 tbsp', 'parsley, chopped'],
      ],
      steps: [
        'Heat the oven to 375 °F.',
        'Halve the peppers from top to bottom and take out the seeds.',
        'Bake them on a tray, cut side down, for 10 minutes.',
        'Soften onion and garlic in the oil for 5 minutes.',
        'Add the turkey and cook it until no pink is left.',
        'Stir in the cauliflower rice, tomatoes, beans, spices and salt and simmer for 5 minutes.',
        'Turn the peppers over, fill them and top them with cheddar.',
        'Bake for 20 minutes until the cheese is golden, and scatter parsley on top.',
      ],
    },
  ],
};
