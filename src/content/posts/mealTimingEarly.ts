/*
 * Argues for moving starch and larger meals to earlier hours, with the body's daily rhythm as the
 * reason.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * A sixth more means that a rise of 60 in the morning becomes about 70 at night. The advice to eat
 * something at five also appears in the post on late dinners, so a change here should be checked
 * against that one to keep them from disagreeing.
 */
export const mealTimingEarly: PostSource = {
  slug: 'meal-timing-early',
  title: 'Why the same dinner costs more at nine',
  category: 'Nutrition',
  tags: ['Meal timing', 'Sleep', 'Spikes'],
  published: '2024-02-19',
  description: 'Your body keeps office hours for sugar.',
  text: `
Give a healthy person the same meal at eight in the morning and at eight at night, and glucose rises higher after the second one, often by about a sixth. The pancreas works less eagerly in the evening, and melatonin, which prepares you for sleep, holds insulin back.

That is no reason to fear dinner. But it is a reason to put your starch earlier in the day, and to let the evening plate lean toward vegetables and protein. In a trial from Israel, women on the same calories lost more weight with a large breakfast and a small dinner than the other way around.

If your life only allows late meals, keep them small, put something in your stomach at five, and do the dishes by hand afterwards. Ten minutes on your feet are a kind of exercise, and the kitchen is clean.
`,
};
