/*
 * Supplies the data for one bagel recipe, with a single named part whose last two steps are two
 * ways to bake the same dough. The import is type-only and disappears when compiled, so the object
 * has no runtime dependency.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * Both eggs sit in one ingredient row but have separate jobs: one goes into the dough, the other
 * is brushed on top. Kneading comes straight after melting because the cheese stiffens as it
 * cools. No yields is given, so the count of 6 pieces stands only in the step text.
 */
export const almondFlourAirFryerOrOvenBagels: RecipeSource = {
  slug: 'almond-flour-air-fryer-or-oven-bagels',
  uuid: '4ee194ba-91fd-4b0a-8d41-095aad4f525d',
  title: 'Almond flour bagels from the air fryer or oven',
  mealType: 'Breakfast',
  published: '2025-10-13T21:15:28.556Z',
  zoneScore: '9',
  author: 'Noor Haddad',
  guide: 'Noor Haddad',
  parts: [
    {
      name: 'Bagels',
      ingredients: [
        ['1½ cups', 'almond flour'],
        ['2 tsp', 'baking powder'],
        ['2½ cups', 'shredded low-moisture mozzarella'],
        ['2 oz', 'cream cheese'],
        ['2', 'large eggs, one of them beaten to brush'],
      ],
      steps: [
        'Mix the almond flour and the baking powder.',
        'Melt the mozzarella with the cream cheese in the microwave, 30 seconds at a time, and stir in between.',
        'Knead the melted cheese, one egg and the flour to an even dough while it is warm.',
        'Divide it into 6 pieces with wet hands, and shape each into a ring.',
        'Brush the rings with the beaten egg.',
        'In the air fryer: bake at 330 °F for 10 to 12 minutes, until they are brown and firm.',
        'In the oven: bake on a lined tray at 400 °F for 12 to 14 minutes. Let them cool for 10 minutes before you cut them.',
      ],
    },
  ],
};
