/*
 * Lists average drops in blood pressure for several changes of habit, kept as Markdown bullets
 * within a single typed post object.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The slug carries the number seven and the title does not, so a bullet added or removed puts the
 * slug out of step without any compiler error. Reading the weight line: ten pounds lost is five
 * times two, so about 5 points. The figures are not meant to be summed, as the text says below the
 * list.
 */
export const sevenWaysToLowerBloodPressure: PostSource = {
  slug: 'seven-ways-to-lower-blood-pressure',
  title: 'What lowers blood pressure, and by how much',
  category: 'Heart Health',
  tags: ['Blood pressure', 'Salt', 'Exercise'],
  published: '2021-12-06',
  description: 'Five points less are worth having. Here is where to find them.',
  text: `
These are averages from trials in people with high pressure, for the upper value:

- Food rich in vegetables, fruit and low-fat dairy: 11 points.
- Less salt, about a thousand milligrams of sodium: 5 to 6.
- More potassium from food, if your kidneys are healthy: 4 to 5.
- Brisk movement on most days: 5 to 8.
- Strength or holding exercises, such as sitting against a wall: 4 to 8.
- Every two pounds you lose: 1.
- Two drinks a day less: 4.

They do not add up fully, but two or three together can do as much as a tablet. Choose those that you dislike least.

Give it three months and measure at home. If the average stays above 130 over 80, medicine is no defeat. For every five points less, whatever brought them down, a tenth of heart attacks and strokes does not happen.

And don't stop tablets because the values are good. They are good because of the tablets.
`,
};
