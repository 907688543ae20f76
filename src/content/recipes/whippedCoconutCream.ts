/*
 * Describes a whipped topping made from canned coconut milk as plain data.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The overnight chill separates the fat from the water, and only that firm layer whips, so light
 * coconut milk won't work here. The can must not be shaken after chilling.
 */
export const whippedCoconutCream: RecipeSource = {
  slug: 'whipped-coconut-cream',
  uuid: '455288c4-80b6-42ef-ae87-a73d13b37a5f',
  title: 'Whipped coconut cream',
  mealType: 'Condiment',
  published: '2026-03-02T23:07:34.170Z',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['1 can', 'full-fat coconut milk'],
        ['1 tsp', 'vanilla extract'],
        ['1 tsp', 'powdered monk fruit sweetener'],
      ],
      steps: [
        'Chill the can overnight, so that the cream sets on top.',
        'Chill a bowl for 10 minutes.',
        'Scoop the firm cream into the bowl, and keep the water below it for a smoothie.',
        'Beat the cream for 1 minute until it is fluffy.',
        'Beat in vanilla and sweetener. It keeps for 3 days in the fridge.',
      ],
    },
  ],
};
