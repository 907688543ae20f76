/*
 * Yields an exercise post as one object, giving the reason for a walk after eating, its length and
 * timing, substitutes for bad days, and a caution on lows.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Ten minutes and half an hour measure different things: the first is the length of the walk, the
 * second the latest start, counted from the last bite. Someone who finishes eating at 7:00 sets
 * off by 7:30. The insulin advice stands in its own paragraph, so shortening the text can easily
 * drop it.
 */
export const walkAfterMeals: PostSource = {
  slug: 'walk-after-meals',
  title: 'Ten minutes that change your afternoon',
  category: 'Exercise',
  tags: ['Walking', 'Spikes', 'Habits'],
  published: '2025-05-20',
  description: 'Why a short walk after eating does so much.',
  text: `
Muscles take up glucose while they work. After a meal there's plenty of it on the road, so it's the best moment to let them.

Ten minutes are enough for most people to see a lower line. In a study of older adults, three short walks after meals did as much for the day’s glucose as a single one of 45 minutes in the morning, and clearly more for the evening. The walk after dinner is the one to keep, because that is when we usually sit down for good.

Begin within half an hour of the last bite, before the hill has its top. You need not hurry. Hands in your pockets are fine.

It's raining? March on the spot while you wash up, vacuum one room, or dance to three songs. With a dog, a neighbor or a podcast you'll do it more often.

And if you can't today, stand for a while. It is a smaller coin, but the same currency.

If you take insulin or pills that cause lows, ask your care team how to walk safely after a meal, and take some sugar along.
`,
};
