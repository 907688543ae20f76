/*
 * Gives the article on fresh and frozen berries as a constant, comparing them by the sugar and
 * fiber in a cup.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The number 15 appears twice with different meanings. For raspberries it is total carbs, of which
 * more than half is fiber, leaving under 7.5 grams of other carbs. For blueberries it is sugar
 * alone, so the two cups are not equal.
 */
export const berriesAllYear: PostSource = {
  slug: 'berries-all-year',
  title: 'Berries, fresh or frozen',
  category: 'Foods',
  tags: ['Fruit', 'Fiber', 'Antioxidants'],
  published: '2024-11-01',
  description: 'The fruit that gives the most for its sugar keeps well in the freezer.',
  text: `
A cup of raspberries has 15 grams of carbs, and more than half of them are fiber. Blackberries come close. Strawberries have little fiber but also little sugar, so a large bowl of them is still a small load. Blueberries are the sweetest of the family, at about 15 grams of sugar a cup.

Their dark colors come from anthocyanins. People who eat berries several times a week have fewer heart attacks in long studies, though such studies cannot prove that the berries did it.

Frozen berries are picked ripe and lose little in the cold. They cost half as much in January and never go moldy in the back of the fridge. Let a handful thaw on warm oats or plain yogurt, where the juice does the work of jam. Only check that the bag holds fruit and nothing else.
`,
};
