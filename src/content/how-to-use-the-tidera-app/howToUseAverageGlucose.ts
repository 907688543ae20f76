/*
 * Explains the day's mean glucose, a usual range for it and what helps.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The unit is mg/dL, so the range of 90 to 110 does not fit readings in mmol/L.
 */
export const howToUseAverageGlucose: ArticleSource = {
  slug: 'how-to-use-average-glucose',
  title: 'Average glucose',
  published: '2023-10-03',
  text: `
The mean of all readings of a day, in mg/dL.

**What it tells**

A steady average over weeks says more than a single day. For people without diabetes it mostly lies between 90 and 110 mg/dL.

**What helps**

- Fewer and lower rises after meals
- A calm night: glucose rests for a third of the day
- Regular movement
`,
};
