/*
 * Contains the breakfast protein article as a constant object, combining a target in grams with a
 * list of sample meals and tips for busy mornings.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The meals are dash-prefixed lines with a blank line before and after, which sets them apart from
 * the paragraphs. Against a ten-gram breakfast, the target of 25 to 30 leaves 15 to 20 to add.
 */
export const proteinAtBreakfast: PostSource = {
  slug: 'protein-at-breakfast',
  title: 'How much protein does breakfast need?',
  category: 'Nutrition',
  tags: ['Protein', 'Breakfast', 'Appetite'],
  published: '2025-11-04',
  description: 'A first meal that keeps you full until noon.',
  text: `
Aim for 25 to 30 grams. Most breakfasts have ten, and most of us make up for it with a snack at eleven.

What does it look like?

- Three eggs, an ounce of cheese and a slice of whole-grain bread.
- A cup of skyr with a handful of almonds.
- Tofu scramble on toast, with a glass of soy milk.
- A cup of cottage cheese with fruit.
- Three ounces of salmon and an egg on rye.

In trials, teenagers and adults who started the day this way were less hungry and snacked less in the evening. For older people it matters even more, since muscles need a good portion at a time to begin to build.

Mornings are rushed? Bake twelve egg muffins on Sunday, or stir protein powder into overnight oats. You needn't reach the goal at once. One egg more than yesterday is a fine beginning.
`,
};
