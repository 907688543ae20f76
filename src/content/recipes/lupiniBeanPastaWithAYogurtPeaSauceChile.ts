/*
 * Records a pasta dish with a yogurt and pea sauce as one part, where a single pot of water serves
 * the peas, the pasta and the sauce.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * This entry has a guide but no author, and still has to satisfy RecipeSource. Of the 1½ cups of
 * peas, ¾ cup is blended into the sauce and ¾ cup is tossed in whole. The ½ cup of cooking water
 * must be kept before draining. The last step also carries the peanut allergy warning for lupini,
 * so it has to survive edits to the serving text.
 */
export const lupiniBeanPastaWithAYogurtPeaSauceChile: RecipeSource = {
  slug: 'lupini-bean-pasta-with-a-yogurt-pea-sauce-chile',
  uuid: '8181c79c-a791-4498-88fa-6ec03f46e766',
  title: 'Lupini bean pasta with yogurt, peas and chile',
  mealType: 'Lunch',
  published: '2026-01-05T21:00:19.811Z',
  guide: 'Noor Haddad',
  parts: [
    {
      ingredients: [
        ['8 oz', 'lupini bean pasta'],
        ['1½ cups', 'frozen peas'],
        ['1 cup', 'plain Greek yogurt, at room temperature'],
        ['1 clove', 'garlic, grated'],
        ['1 tbsp', 'lemon juice'],
        ['3 tbsp', 'olive oil'],
        ['¼ cup', 'pine nuts'],
        ['1 tsp', 'red chile flakes'],
        ['4 oz', 'feta, crumbled'],
        ['½ cup', 'basil leaves'],
        ['½ tsp', 'salt'],
        ['¼ tsp', 'black pepper'],
      ],
      steps: [
        'Bring a large pot of salted water to a boil.',
        'Cook the peas in it for 2 minutes and lift them out.',
        'Blend half of the peas with the yogurt, garlic, lemon juice, salt and pepper.',
        'Cook the pasta in the same water as the package says.',
        'Fry the pine nuts in the olive oil until they are golden, and take the pan off the heat.',
        'Stir in the chile flakes.',
        'Keep ½ cup of the cooking water and drain the pasta. Let it cool for 1 minute, so that the yogurt does not curdle.',
        'Toss the pasta with the sauce, the other peas and as much water as it needs. Top it with feta, basil, pine nuts and their oil. Lupini can set off a peanut allergy: if anyone at the table has one, take whole wheat pasta.',
      ],
    },
  ],
};
