/*
 * Defines an article of minimal health habits for people with no spare time, kept as a single
 * typed object.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The help line is ordinary text inside the body, so the type check can't notice a mistyped digit;
 * compare the number by hand after any edit nearby. The sentence on where the baby sleeps is a
 * safety warning too, and shortening the paragraph must not drop it or turn its meaning around.
 */
export const habitsForParentsOfNewborns: PostSource = {
  slug: 'habits-for-parents-of-newborns',
  title: 'Health with no time at all',
  category: 'Habits',
  tags: ['Family', 'Time', 'Beginners'],
  published: '2023-06-26',
  description: 'For new parents, night nurses and everyone whose day belongs to others.',
  text: `
There are seasons in which you can't train, cook or sleep. The goal then isn't to improve. It is not to slide too far, and to have a way back.

Keep a minimum that needs no time, only a different choice. Protein with whatever you eat: cheese in the bread, yogurt beside the cereal. Water where you sit most. Daylight in the morning, with the baby on your arm. Sleep whenever it is offered, and leave the dishes. Lay the baby into its own bed first: falling asleep together on a sofa is dangerous for it.

Food you can eat with one hand saves whole weeks: boiled eggs, wraps with hummus, bananas with nuts, soup from a mug. If someone asks how to help, say "lunch on Wednesday".

Don't look at your averages now. Short nights raise them, and there's nothing to be learned from it.

If you feel hopeless or afraid on most days, that is an illness and not a failure. Call or text 1-833-852-6262, the free line for new mothers, at any hour.

Later, one evening, you'll notice that you had twenty minutes. Go for a walk then. That is how it begins again.
`,
};
