/*
 * Explains the natural variation of lab values, as one constant that pairs article metadata with a
 * body of plain paragraphs.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The LDL examples follow from the 7 to 10 percent wobble. From 118 to 124 is about 5 percent,
 * inside it; from 118 to 150 is about 27 percent, beyond twice the upper figure. New wobble
 * figures would need new examples.
 */
export const whenResultsChange: PostSource = {
  slug: 'when-results-change',
  title: 'My results changed. Did I?',
  category: 'Lab Tests',
  tags: ['Science', 'Data', 'Labs'],
  published: '2023-11-24',
  description: 'Every number wobbles. Learn how much before you celebrate or worry.',
  text: `
Draw the same blood twice, and the two results differ a bit. Draw it on two days, and they differ more, because you do. Triglycerides vary by about 20 percent from week to week, insulin by even more, LDL by 7 to 10, HbA1c by only 2 or 3.

So an LDL that went from 118 to 124 has not moved. One that went from 118 to 150 has. As a rule of thumb, believe a change that is more than twice the usual wobble, or one that goes the same way three times.

Make your tests comparable. Same lab, same time of day, same hours without food. No hard training for two days, no alcohol for three, and not in the week after an infection.

Between January and March most people look a little worse. That is winter, not fate.

And leave enough time. Three months between two tests is right for most values. More often costs money and sleep.
`,
};
