/*
 * Holds a smoothie as one part with a single step, since everything goes into the blender
 * together.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The steps field stays an array even with one entry, so code that loops over it needs no special
 * case. The frozen banana and cauliflower rice thicken the drink as well as chill it.
 */
export const chocolateAlmondButterSmoothie: RecipeSource = {
  slug: 'chocolate-almond-butter-smoothie',
  uuid: '3f783f86-9382-4985-8528-e5253dfaf162',
  title: 'Chocolate almond butter smoothie',
  mealType: 'Beverage',
  published: '2026-02-03T00:03:18.611Z',
  zoneScore: '9',
  author: 'Team Tidera',
  guide: 'Team Tidera',
  parts: [
    {
      ingredients: [
        ['1 cup', 'unsweetened almond milk'],
        ['1 scoop', 'plain protein powder'],
        ['1 tbsp', 'almond butter'],
        ['1 tbsp', 'cocoa powder'],
        ['½', 'frozen banana'],
        ['1 tbsp', 'ground flaxseed'],
        ['½ cup', 'frozen cauliflower rice'],
        ['', 'Cinnamon'],
        ['', 'Ice'],
      ],
      steps: ['Blend everything until smooth.'],
    },
  ],
};
