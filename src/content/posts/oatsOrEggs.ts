/*
 * Offers the breakfast comparison as a constant object whose body moves from a study to a home
 * experiment.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The home test holds time, sleep and coffee constant so that the food is what differs between the
 * two mornings. Dropping one of those conditions would make the comparison weaker.
 */
export const oatsOrEggs: PostSource = {
  slug: 'oats-or-eggs',
  title: 'Oats or eggs? Compare two breakfasts',
  category: 'Nutrition',
  tags: ['Breakfast', 'Oats', 'Experiments'],
  published: '2025-04-29',
  description: 'The same calories, two very different mornings.',
  text: `
In a small American study, men ate a bagel on one morning and eggs on another, with the same calories. After the eggs their glucose moved less, and they ate less for the rest of the day.

Does that mean that oats lose? Not quite. Instant oats with honey and a banana act much like the bagel. Steel-cut oats with nuts and plain yogurt are slower, and they bring a fiber that lowers cholesterol, which no egg has.

What they do to you, no study can tell. Find out on two quiet mornings: same time, same sleep, no coffee before. Look at the highest point of your line, and write down when you got hungry. Then eat the winner on workdays, and the other one when you are about to go for a run.
`,
};
