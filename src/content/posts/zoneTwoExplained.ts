/*
 * Introduces easy endurance training as a self-contained content object, with metadata for
 * listings and plain paragraphs for reading.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The heart rate range is a share of the personal maximum, so it differs by reader: with a highest
 * rate of 170, 60 to 70 percent is 102 to 119 beats. The talking test comes first and needs no
 * such number.
 */
export const zoneTwoExplained: PostSource = {
  slug: 'zone-two-explained',
  title: 'Zone 2: the pace at which you can talk',
  category: 'Exercise',
  tags: ['Cardio', 'Heart rate', 'Endurance'],
  published: '2024-07-08',
  description: 'Slower than you think, longer than you like, and very effective.',
  text: `
At an easy pace, muscles burn mostly fat. Train there often and they build more mitochondria, the small engines that do it. That is why endurance athletes spend about four fifths of their time going slowly.

You don't need a lab to find it. You should be able to speak in whole sentences, but not to sing. On a watch this is often between 60 and 70 percent of your highest heart rate. For many beginners a brisk walk uphill is already enough, and running is too much.

Begin with three times half an hour a week and add ten minutes whenever it feels too short. After six weeks, walk your usual loop and compare: the same pace should cost you fewer heartbeats.

On your glucose line such a session is a gentle slope downward. If it goes up, you were probably faster than you thought.
`,
};
