/*
 * Explains glucose at waking, its usual range and why it may climb before getting up.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The time of waking comes from sleep data, as the article on waking glucose and sleep import
 * explains.
 */
export const howToUseWakingGlucose: ArticleSource = {
  slug: 'how-to-use-waking-glucose',
  title: 'Waking glucose',
  published: '2023-10-03',
  screens: ['MY-DATA-WAKING_GLUCOSE_AVG'],
  text: `
Your glucose around the time you wake up.

**What it tells**

It shows how your body keeps balance without food. For people without diabetes it mostly lies between 70 and 99 mg/dL. It may rise a little before you get up: your body is preparing for the day.

**What helps**

- An early and light dinner
- Enough sleep
- Regular exercise
`,
};
