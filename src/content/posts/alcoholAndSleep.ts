/*
 * Stores the article on alcohol and sleep as a constant whose type annotation lets the compiler
 * check the field names and value types.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The three-hour rule follows from the clearing rate in the same paragraph: two drinks at about an
 * hour each take two hours, which leaves one to spare. It is stated for one or two drinks, since a
 * fourth would already use up more than the three hours.
 */
export const alcoholAndSleep: PostSource = {
  slug: 'alcohol-and-sleep',
  title: 'The nightcap that wakes you',
  category: 'Sleep & Stress',
  tags: ['Alcohol', 'Sleep', 'Heart rate', 'Wine'],
  published: '2023-04-18',
  description: 'You drop off faster and sleep worse. Your watch has noticed already.',
  text: `
Alcohol works like a sedative for the first half of the night. Then the liver has cleared it, and the body swings the other way: light sleep, a faster heart, dreams, thirst, and a visit to the bathroom. Dream sleep, which sorts memories and moods, is cut short.

Even one drink shows. In data from thousands of wearers, heart rate stays up for hours after a single glass, and the variation between beats, a sign of rest, goes down.

If you drink, let it be with dinner instead of after it. A drink takes about an hour to leave the blood, so three hours between the last sip and the pillow is a good rule for one or two.

If you drink now and then, do an experiment: two weeks without, then one evening with, and compare your mornings. You can decide afterwards. At least you will know the price.
`,
};
