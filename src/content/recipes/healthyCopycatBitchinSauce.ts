/*
 * A blended almond sauce as constant data, from the soaking to the storage time.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The ¾ cup of water in the list is the fresh water for blending; the soaking water comes on top
 * of it and is poured away. "Everything else but the oil" covers the yeast, coconut aminos,
 * mustard and dry spices, as the lemon juice and garlic are in already. Oil poured into a running
 * blender breaks into fine drops, which thickens the sauce.
 */
export const healthyCopycatBitchinSauce: RecipeSource = {
  slug: 'healthy-copycat-bitchin-sauce',
  uuid: 'dd55eb64-d8cc-484b-ade2-a3b57035e9ee',
  title: 'Creamy almond dipping sauce',
  mealType: 'Condiment',
  published: '2026-03-02T23:06:20.941Z',
  yields: 'Makes 2 cups',
  author: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['1 cup', 'raw almonds'],
        ['¾ cup', 'water, and more to soak'],
        ['¼ cup', 'avocado oil'],
        ['¼ cup', 'lemon juice'],
        ['3 tbsp', 'nutritional yeast'],
        ['2 cloves', 'garlic'],
        ['1 tbsp', 'coconut aminos'],
        ['1 tsp', 'Dijon mustard'],
        ['½ tsp', 'smoked paprika'],
        ['½ tsp', 'chili powder'],
        ['½ tsp', 'ground cumin'],
        ['½ tsp', 'salt'],
        ['¼ tsp', 'onion powder'],
        ['¼ tsp', 'black pepper'],
      ],
      steps: [
        'Cover the almonds with hot water and soak them for 1 hour.',
        'Drain and rinse them.',
        'Put them in a blender with ¾ cup of fresh water, the lemon juice and the garlic.',
        'Blend for 2 minutes until it is smooth.',
        'Add everything else but the oil and blend again.',
        'Pour in the oil while the blender runs. The sauce keeps for 4 days in the fridge.',
      ],
    },
  ],
};
