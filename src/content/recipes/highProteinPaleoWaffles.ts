/*
 * Waffles made from almond flour and egg white powder, written as data with two long steps.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The 5 minutes of standing let the flaxseed and starch take up liquid, so the batter thickens
 * before it meets the iron. The end of the steam is the sign to go by, as it shows that most of
 * the water has left. No yields is set, so the number of waffles stays open.
 */
export const highProteinPaleoWaffles: RecipeSource = {
  slug: 'high-protein-paleo-waffles',
  uuid: '42be28b4-f4ce-4bda-a86c-a28905662c03',
  title: 'High-protein paleo waffles',
  mealType: 'Breakfast',
  published: '2025-10-20T21:59:05.861Z',
  zoneScore: '1',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['1 cup', 'almond flour'],
        ['¼ cup', 'tapioca starch'],
        ['¼ cup', 'unflavored egg white protein powder'],
        ['1 tbsp', 'ground flaxseed'],
        ['2 tsp', 'baking powder'],
        ['½ tsp', 'cinnamon'],
        ['¼ tsp', 'salt'],
        ['4', 'large eggs'],
        ['⅓ cup', 'coconut milk'],
        ['2 tbsp', 'melted coconut oil'],
        ['1 tsp', 'vanilla extract'],
        ['1 cup', 'fresh berries, to serve'],
      ],
      steps: [
        'Mix everything dry, whisk in the eggs, coconut milk, oil and vanilla, and let the batter stand for 5 minutes.',
        'Bake it in a hot, greased waffle iron for 4 to 5 minutes, until no more steam rises, and serve the waffles with berries.',
      ],
    },
  ],
};
