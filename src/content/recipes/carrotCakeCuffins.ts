/*
 * Pairs a baked batter with a frosting, each as a named part with its own amounts. The batter has
 * to be baked and fully cooled before the second part can be used.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * Cooling closes the first part because frosting of cream cheese and butter would melt on warm
 * cakes. Vanilla and salt are listed in both parts, so a shopping total has to add them up: 1 tsp
 * and ½ tsp of vanilla make 1½ tsp. The 12 paper cups fix the batch size, with 2¼ cups of flour
 * giving 3 tablespoons each. The sweetener is granulated in the batter and powdered in the
 * frosting, which keeps the frosting smooth.
 */
export const carrotCakeCuffins: RecipeSource = {
  slug: 'carrot-cake-cuffins',
  uuid: '5fcb8496-b1db-427d-abf6-3d6fc5ab52c0',
  title: 'Carrot cake cuffins',
  mealType: 'Dessert',
  published: '2026-02-09T23:40:44.220Z',
  zoneScore: '10',
  author: 'Noor Haddad',
  parts: [
    {
      name: 'Cuffins',
      ingredients: [
        ['2 cups', 'almond flour'],
        ['¼ cup', 'coconut flour'],
        ['2 tsp', 'baking powder'],
        ['1 tsp', 'cinnamon'],
        ['½ tsp', 'ground ginger'],
        ['¼ tsp', 'nutmeg'],
        ['¼ tsp', 'salt'],
        ['4', 'large eggs'],
        ['⅓ cup', 'melted coconut oil'],
        ['⅓ cup', 'granulated monk fruit sweetener'],
        ['1 tsp', 'vanilla extract'],
        ['1½ cups', 'finely grated carrots'],
        ['½ cup', 'chopped walnuts'],
      ],
      steps: [
        'Heat the oven to 350 °F and line a muffin pan with 12 paper cups.',
        'Mix both flours, baking powder, spices and salt.',
        'Whisk the eggs, coconut oil, sweetener and vanilla.',
        'Stir the wet into the dry, then fold in carrots and walnuts.',
        'Fill the cups and bake for 22 to 25 minutes, until a toothpick comes out clean.',
        'Let them cool completely.',
      ],
    },
    {
      name: 'Frosting',
      ingredients: [
        ['6 oz', 'cream cheese, soft'],
        ['2 tbsp', 'butter, soft'],
        ['2 tbsp', 'powdered monk fruit sweetener'],
        ['½ tsp', 'vanilla extract'],
        ['1 tsp', 'lemon juice'],
        ['1 pinch', 'salt'],
      ],
      steps: [
        'Beat the cream cheese and butter until they are fluffy.',
        'Beat in everything else.',
        'Spread the frosting on the cuffins, and keep them in the fridge.',
      ],
    },
  ],
};
