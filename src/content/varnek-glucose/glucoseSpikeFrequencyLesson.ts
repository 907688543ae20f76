/*
 * Separates a single spike, which is normal, from several a day over months, and points to the
 * most frequent meals as the first thing to change.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const glucoseSpikeFrequencyLesson: ArticleSource = {
  slug: 'varnek-glucose-spike-frequency',
  uuid: '5334a845-0f14-4e36-b0c3-ec5257dbf3f5',
  title: 'How often is too often?',
  published: '2024-08-06T17:51:40.283Z',
  date: '2024-05-03 12:00',
  screens: ['MY-DATA-SPIKE_COUNT'],
  film: '089c0ed186feaf563cd302f9c567c73df5af5d99c525',
  text: `
One spike is part of life. Several each day, month after month, ask for a change, and the meals you eat most often are the place to begin.
`,
};
