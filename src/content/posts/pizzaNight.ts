/*
 * Sets out the pizza article as typed data, arranged in the order of an evening: crust, salad,
 * slices, then a walk.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The walk is timed for the first of two hills, which comes about an hour after eating; the second
 * arrives at bedtime. The closing 29 is thirty evenings minus one, so both numbers change
 * together.
 */
export const pizzaNight: PostSource = {
  slug: 'pizza-night',
  title: 'Pizza night, with a plan',
  category: 'Foods',
  tags: ['Eating out', 'Carbs', 'Fat'],
  published: '2023-12-15',
  description: 'It rises twice. Knowing that is half of the plan.',
  text: `
Many people see a first hill an hour after pizza and a second one at bedtime. The fat of the cheese slows the stomach, so part of the crust arrives late, and fat also makes insulin work less well for some hours.

Thin crust has about half the flour of a thick one. That is the biggest lever, and it costs nothing. Vegetables on top add volume, and a side of wings or prosciutto adds protein. Eat a real salad first, not as an apology at the end but as the way in. It takes ten minutes, and your second and third slice will feel less urgent.

Then go outside. Twenty minutes around the block meet the first hill when it begins to climb.

And if you planned for none of this, enjoy the pizza. One evening in thirty changes nothing that matters. What you do on the other 29 does.
`,
};
