/*
 * Explains why glucose can rise without food and gives a breathing exercise with further reading.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * Breathing in for four and out for six makes ten counts a breath, about thirty breaths in five
 * minutes at one count a second. The links sit inside a plain string, so the compiler does not
 * notice when the target of a post: link is renamed.
 */
export const prioritizeStressManagement: ArticleSource = {
  slug: 'prioritize-stress-management',
  title: 'Let stress pass more quickly',
  published: '2023-10-30',
  screens: ['MY-DATA-MINDFUL_MINUTES'],
  text: `
A deadline or a quarrel can raise your glucose without a bite of food: stress hormones tell the liver to release it. You cannot avoid all stress, but you can help it pass.

## Five minutes that help

1. Sit down and put both feet on the floor.
2. Breathe in through the nose while you count to four.
3. Breathe out slowly while you count to six.
4. Go on for five minutes.

A walk outside, a talk with a friend or music help as well. Log your mindful minutes and watch what the line does after them.

Read on: [stress that you can see on your line](post:stress-you-can-see), [five minutes of calm](post:five-minutes-of-calm) and [a wind-down in fifteen minutes](post:a-short-wind-down). The health institutes explain [what stress does](https://www.nccih.nih.gov/health/stress) and [when to look for help](https://www.nimh.nih.gov/health/publications/so-stressed-out-fact-sheet).
`,
};
