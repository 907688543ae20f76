/*
 * Expresses a Foods post on sweet fruit as static content, with portion advice in a hyphen list
 * between two paragraphs.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The grape item must keep its choking warning in the same bullet, because freezing is advised
 * there and young children need fresh quarters instead. The carb figures use different portions, a
 * cup of grapes at 27 grams against a whole mango at 50, so they don't rank the fruits.
 */
export const grapesMangoPineapple: PostSource = {
  slug: 'grapes-mango-pineapple',
  title: 'The sweet end of the fruit bowl',
  category: 'Foods',
  tags: ['Fruit', 'Carbs', 'Portions'],
  published: '2024-10-28',
  description: 'Grapes, mango and pineapple are no villains. They are easy to overeat.',
  text: `
Nobody eats nine figs by accident, but a bunch of grapes disappears while you read the news. That, more than any special sugar, is why soft sweet fruit shows on a glucose line. A cup of grapes has 27 grams of carbs and about one gram of fiber, and a whole mango has 50.

You need not ban them. Try these first:

- Put a portion into a bowl and the rest out of reach.
- Freeze the grapes. They take longer to eat and taste like sherbet. For children under five, cut fresh ones lengthwise into quarters instead: whole grapes can choke them.
- Make fruit the end of a meal that had protein, not the start of the day.
- Mix: a few cubes of mango make a bowl of berries taste like a holiday.

Dried fruit is the same story with the water gone. Five dried mango strips can hold more sugar than a candy bar, so treat them as one.
`,
};
