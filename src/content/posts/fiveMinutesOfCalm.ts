/*
 * Keeps a Sleep & Stress post as plain data: first the breathing exercise, then what to expect,
 * when to do it and how to check it.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The counts fix the pace: four seconds in and six out make a ten-second breath, so six a minute
 * and about thirty in the five minutes of the title. The longer breath out is part of the method,
 * so don't even the two numbers up.
 */
export const fiveMinutesOfCalm: PostSource = {
  slug: 'five-minutes-of-calm',
  title: 'Five minutes of calm',
  category: 'Sleep & Stress',
  tags: ['Breathing', 'Stress', 'Beginners'],
  published: '2025-08-05',
  description: 'A breathing exercise that lowers stress, and often your glucose.',
  text: `
Set a timer and sit so that both feet touch the floor. Breathe in through the nose for four seconds. Breathe out for six, as if through a straw. That is all. If you lose count, begin again at one.

After the first minute you will want to check something. Let it want. In the third, your shoulders come down by themselves.

The best moments are those between two things: before a meal, after a hard talk, in the parked car. Before eating it has an extra use. A tense body sends sugar into the blood and slows the stomach, and calm people notice sooner when they are full.

Try it for a week at the same hour. Look at your pulse before and after, if you have a watch. It often falls by five beats or more. That isn't magic. You have only told your body that nobody is chasing you.
`,
};
