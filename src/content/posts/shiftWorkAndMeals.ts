/*
 * Bundles the night shift article, in which meals, light and coffee are arranged around the hours
 * of work, into one importable constant.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The published value is a plain string with year first and zero-padded month and day, so
 * comparing strings already gives the order in time. If it is passed to the Date constructor it
 * means midnight UTC, which can display as the day before in American time zones.
 */
export const shiftWorkAndMeals: PostSource = {
  slug: 'shift-work-and-meals',
  title: 'Eating well on a night shift',
  category: 'Sleep & Stress',
  tags: ['Shift work', 'Meal timing', 'Sleep'],
  published: '2025-02-04',
  description: 'When to eat while everybody else sleeps.',
  text: `
Somebody has to be awake while the others sleep. Your stomach would rather not be.

At night the body handles sugar worst. In an American experiment, people who simulated night shifts and ate at night had clearly higher glucose. Those who worked the same hours and ate only by day did not.

So have your main meal before the shift. Take one light meal with protein along, for around midnight: soup, eggs, yogurt. After three, try to get by with water, tea and, if you must, some nuts. Eat a small breakfast before you sleep, so that hunger doesn't wake you.

Make the bedroom really dark. Sunglasses on the way home help as well, but only when somebody else drives: after a night at work, you need all the light to stay awake at the wheel. Have the last coffee in the first half of the shift.

On days off, meet in the middle: go to bed late and get up late, instead of turning everything around twice a week.
`,
};
