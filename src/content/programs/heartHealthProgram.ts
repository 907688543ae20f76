/*
 * Holds the text of the heart program, which programs.ts puts second in the list that it passes to
 * articlesOf.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * Retesting waits for ApoB, which needs two to three months to answer; an earlier test could miss
 * the effect. The 150 minutes equal five sessions of 30.
 */
export const heartHealthProgram: ArticleSource = {
  slug: 'heart-health-program',
  title: 'The Heart Health program',
  published: '2024-03-20',
  screens: ['PROGRAMS-HEART-HEALTH'],
  text: `
For **your heart and your vessels**. Most of it happens in the kitchen and on your feet.

## What you work on

- [Less saturated fat](story:how-to-improve-your-glucose/limit-saturated-fat) and more fiber, which lower LDL cholesterol and ApoB
- 150 minutes of exercise a week, in whatever way you enjoy
- Seven hours of sleep and more

## How you see that it works

A lab test before and after shows what has changed. ApoB answers within two to three months, so give it time before you measure again.

Do you take medicine for your heart? Go on with it, and talk to your doctor before you change anything.
`,
};
