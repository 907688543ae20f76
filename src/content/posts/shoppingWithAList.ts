/*
 * Makes the post on planning a grocery trip available as data, with a body that treats the list as
 * a menu in disguise.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The list adds up to 14 items: 6 vegetables, 3 proteins, 2 starches, 2 fruits and 1 treat. The
 * last paragraph refers back to that one treat, so dropping it from the formula would leave the
 * ending without its subject.
 */
export const shoppingWithAList: PostSource = {
  slug: 'shopping-with-a-list',
  title: 'The shopping list that cooks for you',
  category: 'Nutrition',
  tags: ['Planning', 'Habits', 'Budget'],
  published: '2023-12-26',
  description: 'What is not in the cart cannot call you at ten in the evening.',
  text: `
Write it in the order of a plate, not of the store: six vegetables, three proteins, two starches, two fruits, one treat. Fill in names according to what is cheap this week. That is a menu, without one having been planned.

Frozen vegetables, canned fish, dried lentils and eggs are the four best bargains in the building. Buy nuts and oats in large bags and spices in small ones. Fresh herbs cost more than the meal, so keep a pot on the window sill.

Eat something before you go. Hungry shoppers buy more, and more of what can be eaten in the car. If that happens to you often, order online and save the cart. Most services can repeat last week's list with one tap.

The treat stands on the list on purpose. Chosen at home, it is one bar of good chocolate. Chosen at the checkout, it is three of a bad one.
`,
};
