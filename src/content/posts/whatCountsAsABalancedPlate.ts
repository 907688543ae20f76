/*
 * Records a nutrition post as plain data, dividing a plate by eye and then carrying the same
 * shares over to dishes where they cannot be seen.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The hand measures repeat the plate's ratio of two to one to one: two handfuls, one palm, one
 * fist. For four people that is eight, four and four. Change one version and the other must
 * follow.
 */
export const whatCountsAsABalancedPlate: PostSource = {
  slug: 'what-counts-as-a-balanced-plate',
  title: 'Build a plate without counting',
  category: 'Nutrition',
  tags: ['Portions', 'Habits', 'Meals'],
  published: '2024-06-04',
  description: 'Half, a quarter, a quarter. Then a spoon of something good.',
  text: `
You need no scale for a decent meal, only a plate and your eyes. Fill half with vegetables. Give a quarter to protein: fish, chicken, tofu, eggs or beans. The last quarter is for starch, best one that you can still recognize as a plant. A spoon of olive oil, nuts or cheese makes it taste like dinner.

The plate also explains meals that went wrong. Spaghetti with tomato sauce? All starch, no half. A salad that left you hungry at three? No protein, and probably no starch either.

Bowls and stews do not show their quarters, so think while you shop instead: two handfuls of vegetables, one palm of protein and one fist of starch for each person. Hands have the advantage that they come in your size and are always with you.
`,
};
