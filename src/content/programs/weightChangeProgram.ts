/*
 * Contains the weight program's article, the last entry in the list that programs.ts passes to
 * articlesOf.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The monthly view follows from the numbers: half a pound to two pounds a week is 2 to 8 pounds in
 * four weeks, while swings of some pounds can hide a single week's loss.
 */
export const weightChangeProgram: ArticleSource = {
  slug: 'weight-change-program',
  title: 'The Weight program',
  published: '2024-03-20',
  screens: ['PROGRAMS-WEIGHT-CHANGE'],
  text: `
A pace that lasts: **half a pound to two pounds a week**.

## What you work on

- [Enough protein](story:how-to-improve-your-glucose/increasing-protein-in-the-diet), so that you lose fat and keep your muscles
- A daily amount of energy that fits your goal, and leaves you full
- Steps and some strength training

## Weigh in once a week

Choose the same day and time, best in the morning. Weight goes up and down by some pounds with salt, sleep and cycle. Look at the line over a month, not at a single number.

Is it too slow, or are you hungry all day? Change your targets in My Program.

This program is not for pregnancy. Talk to your doctor first if you breastfeed, have had an eating disorder, or take medicine for diabetes.
`,
};
