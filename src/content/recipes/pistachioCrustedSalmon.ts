/*
 * Describes a tray-baked dinner as a single data object whose one part covers the fish, its crust
 * and the vegetable.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * Four fillets at one per person give the 4 servings in yields. The olive oil binds the crust and
 * the avocado oil coats the asparagus, so merging the two entries would mean rewording two steps.
 * The mustard goes on before the crust because the crumbs need something to stick to.
 */
export const pistachioCrustedSalmon: RecipeSource = {
  slug: 'pistachio-crusted-salmon',
  uuid: '037978a9-dd55-4ee3-83f4-01c5359d7bd6',
  title: 'Pistachio-crusted salmon',
  mealType: 'Dinner',
  published: '2026-02-09T23:42:27.925Z',
  zoneScore: '10',
  yields: 'Makes 4 servings',
  author: 'Marco Lindqvist',
  parts: [
    {
      ingredients: [
        ['4', 'salmon fillets, 6 oz each'],
        ['½ cup', 'shelled pistachios, finely chopped'],
        ['¼ cup', 'almond flour'],
        ['2 tbsp', 'parsley, chopped'],
        ['1 tsp', 'lemon zest'],
        ['1 clove', 'garlic, grated'],
        ['½ tsp', 'salt'],
        ['¼ tsp', 'black pepper'],
        ['1 tbsp', 'olive oil'],
        ['1 tbsp', 'Dijon mustard'],
        ['1 lb', 'asparagus, trimmed'],
        ['1 tbsp', 'avocado oil'],
        ['1', 'lemon, in wedges'],
        ['2 tbsp', 'plain Greek yogurt, to serve'],
      ],
      steps: [
        'Heat the oven to 400 °F and line a tray.',
        'Mix the pistachios, almond flour, parsley, lemon zest, garlic, salt, pepper and olive oil.',
        'Lay the salmon on the tray, brush it with mustard and press on the crust.',
        'Turn the asparagus in avocado oil and lay it around the fish.',
        'Bake for 12 to 15 minutes, until the salmon flakes with a fork. Serve it with lemon and yogurt.',
      ],
    },
  ],
};
