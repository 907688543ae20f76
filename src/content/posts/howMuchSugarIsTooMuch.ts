/*
 * Brings together the article on daily limits for added sugar and the fields that describe it.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The description follows from the figures: one can has 39 grams, above both the 25 for women and
 * the 36 for men. Teaspoons are counted at about four grams, so 36 makes nine and 25 roughly six.
 * Changing a limit means redoing both comparisons.
 */
export const howMuchSugarIsTooMuch: PostSource = {
  slug: 'how-much-sugar-is-too-much',
  title: 'How much added sugar is too much?',
  category: 'Nutrition',
  tags: ['Sugar', 'Labels', 'Drinks'],
  published: '2024-07-12',
  description: 'The limit fits into one can of soda.',
  text: `
The American Heart Association draws the line at 25 grams a day for women and 36 for men. That is six and nine teaspoons. A can of cola has 39 grams.

The sugar inside whole fruit and plain milk does not count. It comes in small doses, packed in fiber or protein. Added sugar is what someone stirred in, and since 2020 nearly every American label has to list it on a line of its own.

Half of it reaches us in drinks and sweet snacks, and the other half hides: 4 grams in a spoon of ketchup, 10 in a bowl of "healthy" cereal, 12 in half a cup of pasta sauce.

For three days, write down only that line of the label for whatever you eat. Change nothing yet. Most people find one or two products that make up half of their total, and that those are easy to swap. You can keep the birthday cake.
`,
};
