/*
 * Data for a baked nut and seed mix that is broken into clusters.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The yield can be checked against the list: 1 + 1 + 1 cups of nuts and coconut, ½ + ½ of pumpkin
 * and sunflower seeds and ¼ + ¼ of chia and flaxseed make 4½ cups. The clusters depend on the
 * foamed egg white as glue, on pressing the mix flat, on not stirring and on cooling fully;
 * skipping one of these leaves loose crumbs.
 */
export const homemadeGrainFreeGranola: RecipeSource = {
  slug: 'homemade-grain-free-granola',
  uuid: '6ebb7f31-d8cd-4a21-af67-5f62b482d6c3',
  title: 'Homemade grain-free granola',
  mealType: 'Breakfast',
  published: '2026-02-09T23:40:20.871Z',
  zoneScore: '10',
  yields: 'Makes about 4½ cups',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  tags: ['Breakfast', 'Recipes'],
  film: 'a2cab2c8be082d48abb922378df64e521b299a423887',
  parts: [
    {
      ingredients: [
        ['1 cup', 'almonds, chopped'],
        ['1 cup', 'pecans, chopped'],
        ['1 cup', 'coconut flakes, unsweetened'],
        ['½ cup', 'pumpkin seeds'],
        ['½ cup', 'sunflower seeds'],
        ['¼ cup', 'chia seeds'],
        ['¼ cup', 'ground flaxseed'],
        ['2 tsp', 'cinnamon'],
        ['½ tsp', 'salt'],
        ['1', 'egg white'],
        ['⅓ cup', 'melted coconut oil'],
        ['3 tbsp', 'granulated monk fruit sweetener'],
        ['2 tsp', 'vanilla extract'],
      ],
      steps: [
        'Heat the oven to 300 °F and line a large tray.',
        'Mix the nuts, coconut, seeds, cinnamon and salt.',
        'Whisk the egg white until it foams, whisk in oil, sweetener and vanilla, and stir it into the nuts.',
        'Press the mix flat on the tray and bake for 30 minutes. Turn the tray once, but do not stir.',
        'Let it cool completely, then break it into clusters.',
      ],
    },
  ],
};
