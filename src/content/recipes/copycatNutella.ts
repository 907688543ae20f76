/*
 * Holds a chocolate hazelnut spread as one typed object with no logic. The import is type-only, so
 * it is erased on compile and loads nothing at runtime.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The title shares few words with the slug, so neither can be computed from the other. In the
 * steps the nuts must have turned to butter before the almond milk goes in with everything else.
 */
export const copycatNutella: RecipeSource = {
  slug: 'copycat-nutella',
  uuid: '0bab6378-d8c9-4466-9a1d-1f19dc31e2d9',
  title: 'Chocolate hazelnut spread',
  mealType: 'Dessert',
  published: '2026-02-03T00:02:10.336Z',
  yields: 'Makes 1¼ cups',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  parts: [
    {
      ingredients: [
        ['1½ cups', 'hazelnuts'],
        ['3 tbsp', 'unsweetened cocoa powder'],
        ['3 tbsp', 'powdered monk fruit sweetener'],
        ['2 tbsp', 'melted coconut oil'],
        ['1 tsp', 'vanilla extract'],
        ['¼ tsp', 'salt'],
        ['¼ cup', 'unsweetened almond milk'],
      ],
      steps: [
        'Roast the hazelnuts at 350 °F for 10 minutes, and rub off their skins in a towel.',
        'Blend the warm nuts for 5 minutes or more, until they turn into butter. Scrape down the sides now and then.',
        'Add everything else and blend until it is smooth. It keeps for a week in the fridge.',
      ],
    },
  ],
};
