/*
 * Exports a post that defines a glucose range by two borders, gives separate borders for people
 * with diabetes and healthy people, and then reads the hours outside them.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The hours are derived from the percentage: 70 percent of 24 is 16.8, rounded to 17, and five
 * percent more is 1.2 hours, or 72 minutes. Change the goal and the hour figure has to be worked
 * out again by hand.
 */
export const timeInRange: PostSource = {
  slug: 'time-in-range',
  title: 'Time in range, explained',
  category: 'Metabolic Health',
  tags: ['Glucose', 'Sensors', 'Data'],
  published: '2024-04-22',
  description: 'An average hides the drama. This number shows it.',
  text: `
Two people have the same average of 110. One has a calm line between 95 and 125, the other jumps from 65 to 190 and back. HbA1c cannot tell them apart. Time in range can: it is the share of the day that you spend between two borders.

For people with diabetes the borders are 70 and 180, and 70 percent of the time is a good goal. That is 17 hours a day. Each five percent more already means fewer complications. In healthy people the range is narrower, 70 to 140, and most spend over 90 percent there.

Look at where the missing hours are. All after dinner? Then change dinner. Spread over the night? Look at late snacks, stress, or a sensor that you slept on. In one single day? That was a birthday.

Don't chase the last percent. The step from 80 to 90 is worth something. The one from 97 to 99 costs you the pizza.
`,
};
