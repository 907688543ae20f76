/*
 * Packs a Nutrition post into one exported object, with its eating plan laid out in three stages
 * by time.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The stages depend on their order: slow food two hours ahead, only water and the usual coffee
 * right before, a snack in the break. The opening figures explain the concern, as two percent of
 * the weight using a fifth of the energy is ten times its share.
 */
export const foodBeforeAnExam: PostSource = {
  slug: 'food-before-an-exam',
  title: 'What to eat before a long day of thinking',
  category: 'Nutrition',
  tags: ['Energy', 'Focus', 'Breakfast'],
  published: '2023-12-21',
  description: 'Your brain runs on glucose. It does not like it in waves.',
  text: `
The brain is two percent of your weight and burns a fifth of your energy. It would be wrong, though, to feed it candy. After a quick rise comes a quick drop, and with it a yawn at the worst moment.

For an exam, a long drive or a day of meetings, think of slow fuel in three stages. Two hours before: oats with nuts, or eggs and whole-grain toast. Right before: water, and as much coffee as you always have, not more. In the break: a banana with a few almonds, or cheese and an apple.

Don't test anything new that day. If you have a sensor, use an ordinary Tuesday to find the breakfast that keeps you level until noon. Then eat it whenever it counts.

Sleep does more than all of this. An hour in bed beats an hour of cramming, and no muffin can replace it.
`,
};
