/*
 * Describes the cycle post as one object, the body being ordinary prose without placeholders.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * One tag is in double quotes because it contains a straight apostrophe. The advice on testing
 * follows from the numbers: a breakfast that peaks at 130 in week two may reach 140 or 150 in week
 * four, so comparing different foods across the halves would mix up food and phase.
 */
export const cycleAndGlucose: PostSource = {
  slug: 'cycle-and-glucose',
  title: 'Your cycle on your glucose line',
  category: 'Hormones',
  tags: ['Cycle', "Women's health", 'Glucose'],
  published: '2023-03-27',
  description: 'Two weeks easy, two weeks stubborn. It has nothing to do with discipline.',
  text: `
In the first half of the cycle, estrogen leads and cells listen to insulin. After ovulation, progesterone takes over. Temperature rises, so do resting pulse and appetite, and the same breakfast may peak 10 or 20 points higher. With the period it all goes back.

Not everyone sees it. In studies, the average difference is small and the personal one can be large. Log your cycle for three months and compare the same meal in week two and week four.

Then plan with it. Test new foods in the first half. In the second, eat a little more, because you burn up to 100 or 200 calories more a day, and choose protein and slow carbs. A craving for chocolate in week four is no character flaw. Put two squares on a plate.

Hard training often feels better in the first half. Afterwards, listen to your legs and not to the calendar.
`,
};
