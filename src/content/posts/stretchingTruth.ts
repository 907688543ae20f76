/*
 * Describes what stretching does and does not do, as a post object whose article goes from before
 * sport to daily life.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Two durations must not be confused. A hold of over a minute before sport is what weakens; the
 * later advice is 30 seconds, twice, so one minute in total but in separate holds. The closing
 * "two of the three" counts hips, chest and calves, and depends on that list.
 */
export const stretchingTruth: PostSource = {
  slug: 'stretching-truth',
  title: 'Does stretching prevent anything?',
  category: 'Exercise',
  tags: ['Flexibility', 'Injury', 'Warm-up'],
  published: '2024-08-26',
  description: 'Not what we were told at school. It is still worth five minutes.',
  text: `
Holding a stretch before sport does not prevent injuries or sore muscles. Done for over a minute, it even makes you a little weaker for a while. What protects you is a warm-up that looks like the thing you are about to do: marching before a walk, easy laps before fast ones, empty hands before heavy weights.

Stretch afterwards, or in the evening, to keep the range of movement that daily life needs. Can you reach the top shelf, look over your shoulder in the car, tie your shoes while standing? Then you have what you need. If not, hold each stretch for 30 seconds, twice, on most days, and expect a change after a month.

The spots that suffer from desks are the front of the hips, the chest and the calves. A doorway is all the equipment you need for two of the three.
`,
};
