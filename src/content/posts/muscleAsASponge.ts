/*
 * Defines the article on muscle and glucose storage as a constant object, where title, slug and
 * description share the sponge image that the body then explains.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The advice to move every other day rests on the one to two days that the second door stays
 * easier to open. A Saturday-only plan would leave about five days uncovered, so change both
 * figures together.
 */
export const muscleAsASponge: PostSource = {
  slug: 'muscle-as-a-sponge',
  title: 'Muscle, the sponge for sugar',
  category: 'Exercise',
  tags: ['Muscle', 'Insulin', 'Strength'],
  published: '2022-01-05',
  description: 'Most of the glucose from a meal ends up there. You decide how big the sponge is.',
  text: `
When insulin calls, muscles take up about four fifths of the sugar. They store it as glycogen, a pound or so in an average adult. When the store is full and nobody uses it, the next meal has to wait in the blood.

Exercise works on both ends. It empties the store, and it opens a second door for glucose that needs no insulin at all. That door stays easier to open for one to two days, which is the best argument for moving every other day instead of only on Saturday.

More muscle means more room. From your thirties on you lose a little each year, unless you ask your body to keep it. Two sessions with weights a week are the question it understands, and protein is the material for the answer.

You don't have to become large. Strong legs are enough. They hold half of all the muscle you have.
`,
};
