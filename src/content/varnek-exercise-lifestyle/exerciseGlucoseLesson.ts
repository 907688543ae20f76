/*
 * Explains why exercise lowers glucose, through muscles that need hardly any insulin for it, and
 * names the data screen for exercise duration.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const exerciseGlucoseLesson: ArticleSource = {
  slug: 'varnek-exercise-glucose',
  uuid: '79465ea0-b7d9-4518-96a2-935b2a4f9593',
  title: 'Exercise and glucose',
  published: '2024-08-07T13:54:37.540Z',
  date: '2024-05-02 12:00',
  screens: ['MY-DATA-EXERCISE_DURATION'],
  film: '2443ab8ad3caf3b5763c754645e8630a704c5115cee8',
  text: `
Moving muscles take up glucose almost without insulin. The effect of one session lasts for a day or two.
`,
};
