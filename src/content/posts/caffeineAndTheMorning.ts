/*
 * Delivers the article on the timing of coffee as a typed constant, covering the first cup of the
 * day and the last.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Counting eight hours back from a bedtime of 22:00 puts the last cup at 14:00. If half is left
 * after five or six hours, 100 milligrams drunk then are down to roughly 33 to 40 by bedtime. The
 * limit of 200 milligrams is for pregnancy.
 */
export const caffeineAndTheMorning: PostSource = {
  slug: 'caffeine-and-the-morning',
  title: 'Coffee before or after breakfast?',
  category: 'Sleep & Stress',
  tags: ['Coffee', 'Breakfast', 'Sleep'],
  published: '2025-08-26',
  description: 'After a short night the order can matter.',
  text: `
In a British experiment, people who had slept badly drank a strong black coffee before a sweet breakfast. Their glucose rose by about half as much again as without it. Caffeine wakes the same hormones that release sugar, and a tired body has enough of them already.

So after a bad night, eat first and then enjoy your cup. After a good one, look at your own line. Some people see a hill after black coffee alone, others nothing at all, and regular drinkers react less.

None of this makes coffee unhealthy. Over the years, those who drink it have less diabetes, not more.

The other end of the day deserves more care. Half of the caffeine is still there after five or six hours. Count eight hours back from your bedtime. That is your last cup. In pregnancy, keep to 200 milligrams of caffeine a day, about two small cups.
`,
};
