/*
 * Makes the avocado article available as a single constant, with the body kept as one multi-line
 * string.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The nutrition figures are for half a fruit, while people in the trial ate a whole one each day.
 * Doubling gives about 10 grams of fiber and 24 of fat for the trial portion, so the two amounts
 * should not be mixed.
 */
export const avocadoFacts: PostSource = {
  slug: 'avocado-facts',
  title: 'What half an avocado does for you',
  category: 'Foods',
  tags: ['Fat', 'Fiber', 'Vegetables'],
  published: '2024-02-07',
  description: 'As much fiber as a bowl of bran flakes, and hardly a gram of sugar.',
  text: `
The avocado is a fruit that eats like butter. Half of one has 5 grams of fiber, 12 grams of mostly unsaturated fat and less than half a gram of sugar. It also helps other vegetables: your body takes up several times more of the carotenoids in a salad when there is avocado in the bowl.

In a six-month trial, about a thousand adults ate one avocado every day or went on as before. Belly fat was the same in both groups. LDL fell a little, and the diet grew better overall. No miracle, then, but a good trade for mayonnaise or cheese.

To keep the other half green, leave the stone in, brush the surface with lemon, and press wrap right onto it. A hard one ripens in two days beside a banana in a paper bag.
`,
};
