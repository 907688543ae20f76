/*
 * Declares an exercise post as a typed constant that answers its title twice, once for the heart
 * and once for insulin, and joins both in a weekly plan.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The two-day limit explains the choice of Wednesday: an effect from Saturday fades by Monday, so
 * it is gone two days before that pasta. Move the day or the limit and the example has to be
 * checked again.
 */
export const weekendWarriors: PostSource = {
  slug: 'weekend-warriors',
  title: 'Is the weekend enough?',
  category: 'Exercise',
  tags: ['Habits', 'Heart', 'Planning'],
  published: '2023-08-31',
  description: 'For your heart, almost. For your glucose, not quite.',
  text: `
A study of nearly 90,000 Britons who wore motion sensors compared two groups. One spread its 150 active minutes over the week, the other put most of them into one or two days. Both had clearly fewer heart attacks and strokes than people who did less, and there was hardly any difference between them. So if only Saturday is yours, take it without regret.

Insulin has a shorter memory. Its better mood after exercise fades within two days, so by Wednesday the hike no longer helps you with the pasta. Ten minutes on your feet after dinner keep it going.

Long gaps are also hard on tendons. Warm up for longer, let the first half hour be easy, and don't turn every Saturday into a contest with the person you were at twenty-five.

The ideal week may look like this: one long day that you love, and short walks that you hardly notice.
`,
};
