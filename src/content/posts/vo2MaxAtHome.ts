/*
 * Gives a fitness post the shape of a typed object, leading from a large treadmill study to a home
 * test, a training mix and a date for repeating it.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The mile times convert to speed by dividing 60 by the minutes: 15 gives 4 miles an hour and 13
 * gives about 4.6. Lower is better here, unlike VO2 max itself, so "under" must not be turned into
 * "over".
 */
export const vo2MaxAtHome: PostSource = {
  slug: 'vo2-max-at-home',
  title: 'VO2 max, and how to guess yours',
  category: 'Exercise',
  tags: ['Fitness', 'Heart', 'Tests'],
  published: '2023-07-03',
  description: 'It tells how much oxygen you can use. Few numbers say as much about the years ahead.',
  text: `
In a study of 122,000 people who ran on a treadmill at an American clinic, the least fit had a higher risk of dying than smokers did. Every step up the ladder helped, and there was no upper end at which it stopped.

A lab measures it with a mask. At home, walk one mile on flat ground as fast as you can without running. With heart trouble, or pain in the chest when you hurry, ask your doctor first. Under 15 minutes is good at fifty, 13 is very good. Or trust your watch: its guess can be wrong by ten percent, but the direction over months is useful.

To raise it, combine easy hours with a few hard minutes: two or three long, slow sessions a week, and one with intervals. Beginners gain 10 to 20 percent within three months.

Write today's time for the mile on the fridge. Do it again when the clocks change.
`,
};
