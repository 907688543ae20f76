/*
 * Packages an article for parents that turns play into exercise, moving from the playground to
 * older children and then to days when nothing fits.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The closing paragraph is a deliberate exception to the rest: sleep wins over ten minutes of
 * exercise. The body can use apostrophes, as in don't, without escapes because it sits in
 * backticks; the single-quoted fields above it could not.
 */
export const kidsAndMovement: PostSource = {
  slug: 'kids-and-movement',
  title: 'Exercise with children around',
  category: 'Exercise',
  tags: ['Family', 'Fun', 'Time'],
  published: '2022-10-06',
  description: 'They need an hour a day, you need half. Do it together.',
  text: `
Parents of small children move less than other people of their age, and nobody who has met a toddler wonders why. Waiting for free time is a bad plan. Borrow theirs.

At the playground, most adults sit and look at a phone. Hang from the bars, walk along the beam, push the swing with one arm and then the other. Chase counts as intervals. A child on your back turns ten squats into real ones, and they will ask for more.

With older children, make it a fixed thing: a bike ride to the ice cream on Sunday, a soccer match of the street against the street, a dance off while the pasta boils. Children who see their parents move, move more themselves, and it lasts into their teens.

On impossible days, don't stay awake for ten minutes of exercise. Go to bed. Sleep is training, too.
`,
};
