/*
 * Supplies the post on spreading movement over the day, as a constant checked against PostSource
 * and holding its metadata and plain-paragraph text together.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The description and the last paragraph both speak of four short walks, so they change together.
 * In the text that is four times ten minutes, 40 minutes in total. The opening comparison works
 * because both walkers have the same 8,000 steps and differ in timing alone.
 */
export const stepsThroughTheDay: PostSource = {
  slug: 'steps-through-the-day',
  title: 'Steps that count are spread through the day',
  category: 'Exercise',
  tags: ['Walking', 'Sitting', 'Work'],
  published: '2025-06-24',
  description: 'Why four short walks beat one long one for your line.',
  text: `
Two people walk 8,000 steps. One goes for an hour in the morning and sits until night. The other moves a little all day long. The second one has the calmer line.

While you sit, the large muscles of your legs are switched off, and they hardly take up any sugar or fat. Training in the evening does not fully make up for ten hours in a chair. Getting up does: two to five minutes every half hour lower the rise after meals.

Take calls on your feet. Park at the far end. Carry the laundry in two trips and be proud of it. If you watch a series, stand up when the titles run.

The best time for a longer piece is after a meal. Four walks of ten minutes, one after each meal and one for fun, are worth more than their sum.
`,
};
