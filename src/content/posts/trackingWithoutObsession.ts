/*
 * Packages a post on the limits of self-tracking as static data, moving from warning signs to
 * looser rules and then to a caution for readers with a history of eating disorders.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The pair 141 and 139 works because it straddles 140, the upper border that the time-in-range
 * post gives for healthy people. If that border is edited there, this example loses its point and
 * needs new numbers.
 */
export const trackingWithoutObsession: PostSource = {
  slug: 'tracking-without-obsession',
  title: 'When tracking stops helping',
  category: 'Habits',
  tags: ['Data', 'Mindset', 'Sensors'],
  published: '2022-10-28',
  description: 'Numbers are a flashlight. You need not stare into it.',
  text: `
For a while, a sensor teaches you something every day. Then it repeats itself. Some people go on checking fifty times a day, and a hill after lunch spoils their afternoon. That is no longer learning.

Watch for these signs: You avoid dinners with friends. You eat less and less variety. You feel guilty at 141 and proud at 139. You wake up and look.

Then change the rules. Look at two fixed times. Leave the chart alone and read only the review of the day. Take a break of two weeks between sensors and live by what you know. It's surprising how much that is.

If you have ever had an eating disorder, speak with someone who knows you before you begin to track, and choose a companion who may tell you to stop.

The point of all of it is a life in which you think about glucose less, because your habits do it for you.
`,
};
