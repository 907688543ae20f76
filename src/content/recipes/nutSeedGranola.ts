/*
 * Describes a baked granola without oats as one part, with heating, mixing and spreading joined in
 * the first step.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * Nuts, seeds and coconut flakes come to about 4 cups, bound by the egg white and oil. The granola
 * crisps only as it cools, so a soft tray at 30 minutes is not underbaked.
 */
export const nutSeedGranola: RecipeSource = {
  slug: 'nut-seed-granola',
  uuid: '9a5bf9bd-609d-4309-89e0-bd9b765d9237',
  title: 'Nut and seed granola',
  mealType: 'Snack',
  published: '2025-10-20T21:58:25.047Z',
  zoneScore: '9',
  author: 'Noor Haddad',
  parts: [
    {
      ingredients: [
        ['2 cups', 'mixed nuts, chopped'],
        ['1 cup', 'pumpkin seeds'],
        ['½ cup', 'sunflower seeds'],
        ['½ cup', 'unsweetened coconut flakes'],
        ['2 tbsp', 'chia seeds'],
        ['3 tbsp', 'melted coconut oil'],
        ['1', 'egg white, whisked'],
        ['1 tsp', 'cinnamon'],
        ['½ tsp', 'salt'],
      ],
      steps: [
        'Heat the oven to 300 °F, mix everything in a large bowl and spread it on a lined tray.',
        'Bake for 25 to 30 minutes, stir it once, and let it cool on the tray, where it turns crisp.',
      ],
    },
  ],
};
