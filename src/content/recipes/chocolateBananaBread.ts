/*
 * Contains a loaf recipe in one part, with the wet ingredients combined before the dry ones are
 * stirred in.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * Coconut oil has two rows, ¼ cup for the batter and another for the pan, so merging them would
 * lose that split. The batter goes into the oven soon after mixing because baking soda starts to
 * react once it meets moisture. Slicing waits until the loaf has cooled and firmed up.
 */
export const chocolateBananaBread: RecipeSource = {
  slug: 'chocolate-banana-bread',
  uuid: '94286cbe-298d-43ee-8bdd-e691841eda78',
  title: 'Chocolate banana bread',
  mealType: 'Dessert',
  published: '2025-12-15T21:20:37.915Z',
  zoneScore: '10',
  author: 'Hugo Brandt',
  parts: [
    {
      ingredients: [
        ['2', 'ripe bananas'],
        ['3', 'large eggs'],
        ['¼ cup', 'almond butter'],
        ['¼ cup', 'melted coconut oil'],
        ['1 tsp', 'vanilla extract'],
        ['1¾ cups', 'almond flour'],
        ['⅓ cup', 'unsweetened cocoa powder'],
        ['1 tsp', 'baking soda'],
        ['¼ tsp', 'salt'],
        ['', 'Chopped dark chocolate, 85 % or more'],
        ['', 'Chopped walnuts'],
        ['', 'Coconut oil, for the pan'],
      ],
      steps: [
        'Heat the oven to 350 °F and grease a loaf pan.',
        'Mash the bananas and whisk in the eggs, almond butter, coconut oil and vanilla. Stir in the flour, cocoa, baking soda and salt.',
        'Pour the batter into the pan and scatter chocolate and walnuts on top.',
        'Bake for 45 to 50 minutes, until a toothpick comes out almost clean. Let it cool before you slice it.',
      ],
    },
  ],
};
