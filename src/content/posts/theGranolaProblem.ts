/*
 * Stores the post on granola, which starts from label figures and ends with a recipe in running
 * text.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The label figures are for a third of a cup. Three times that, the bowl the text expects, is a
 * full cup with about 690 calories and 27 grams of sugar. The recipe's last sentence explains the
 * egg white: it binds the clusters where syrup otherwise would.
 */
export const theGranolaProblem: PostSource = {
  slug: 'the-granola-problem',
  title: 'The granola problem',
  category: 'Foods',
  tags: ['Breakfast', 'Sugar', 'Labels'],
  published: '2023-12-04',
  description: 'A cookie in pieces, sold by the health shelf. Here is how to make it honest.',
  text: `
The label says 230 calories and 9 grams of sugar, and it speaks of a third of a cup. Pour your usual bowl back into a measuring cup once, and you will probably find three times that.

Granola is oats baked with oil and syrup. Nuts and seeds make it better, dried fruit makes it sweeter, and the word "clusters" means more syrup, for that is the glue. Still, you need not part with it. Use it as a topping instead of a base: two spoons on plain yogurt with berries give you all the crunch.

Or bake your own. Mix three cups of oats, two of nuts and seeds, a third of a cup of olive oil, one beaten egg white, a spoon of maple syrup, cinnamon and salt. Bake at 300 °F for 40 minutes, and let it cool before you touch it. The egg white does the work of the syrup.
`,
};
