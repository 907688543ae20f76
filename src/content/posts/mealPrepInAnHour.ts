/*
 * Describes a one-hour cooking session that yields parts to combine during the week, not finished
 * meals.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The order of the steps saves the time: the oven comes first, and the later steps run while the
 * vegetables roast. Food cooked on Sunday keeps three to four days, which reaches Wednesday or
 * Thursday, hence the advice to freeze. The degree sign is a non-ASCII character, so save in
 * UTF-8.
 */
export const mealPrepInAnHour: PostSource = {
  slug: 'meal-prep-in-an-hour',
  title: 'One hour on Sunday',
  category: 'Nutrition',
  tags: ['Meal prep', 'Cooking', 'Habits', 'Chicken', 'Batch cooking'],
  published: '2022-04-01',
  description: 'Cook parts, not meals. Then Wednesday still has a choice.',
  text: `
Five equal boxes look good in a photo and dull by Tuesday. Prepare building blocks instead, and put them together differently each day.

1. Oven on, 425 °F. Two trays of vegetables, oil and salt, 25 minutes.
2. At the same time, a pot of barley, quinoa or lentils.
3. In a pan or on a third tray: chicken thighs, tofu or salmon.
4. While all that cooks, wash greens, boil six eggs and shake a dressing in a jar.

From these come a warm bowl, a salad, a wrap, an omelet with vegetables and, on the last day, a soup of whatever is left.

Cooked food keeps three to four days in the fridge, so freeze what Thursday needs. The real gain is at six in the evening, when you are tired: the good choice is now the quick one.
`,
};
