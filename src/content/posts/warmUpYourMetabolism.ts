/*
 * Puts a post on fasted walking into one object, first taking away the weight-loss argument and
 * then offering daylight and the dawn rise as better reasons.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The tag 'Fat burning' names the topic, not a promise, since the text says fasted training
 * brought no extra weight loss. The description should keep its "cannot" for the same reason. The
 * check before leaving is addressed to readers on insulin or sulfonylureas.
 */
export const warmUpYourMetabolism: PostSource = {
  slug: 'warm-up-your-metabolism',
  title: 'The walk before breakfast',
  category: 'Exercise',
  tags: ['Morning', 'Fat burning', 'Light'],
  published: '2024-01-22',
  description: 'Twenty quiet minutes, and what they can and cannot do.',
  text: `
After a night without food your liver has used up part of its store, so muscles turn to fat sooner. That sounds like a shortcut to weight loss, and it is not: in trials, people who trained fasted lost as much as those who had eaten. The body settles its accounts over the whole day.

The morning walk has better reasons. Daylight in the first hour after waking sets your inner clock, so that you get sleepy on time in the evening. It also takes off the edge of the dawn rise, that climb of glucose that many people see before they have eaten anything.

If your line goes up during the walk, you were walking fast. Slow down until you could chat.

With insulin or sulfonylureas, check before you leave and have sugar in your pocket. Everybody else needs shoes, and perhaps a dog, who will make sure that you go.
`,
};
