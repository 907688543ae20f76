/*
 * Compares single finger pricks with the steady readings of a sensor, where one value every five
 * minutes makes 12 an hour and 288 a day, and says when to measure by finger as well.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const howIsASteloDifferentFromFingerPrick: ArticleSource = {
  slug: 'how-is-a-stelo-different-from-finger-prick',
  uuid: 'e2a1b10e-5e54-4468-8e70-b3804300ec13',
  title: 'How does Stelo differ from a finger prick?',
  published: '2026-01-14T22:19:00.597Z',
  date: '2024-09-20 00:00',
  film: '113e4d7ab7594df504962734e8064a67b52fdeb288bc',
  text: `
A finger prick is a photo: one value at one moment. A sensor is a film: a reading every five minutes, day and night.

The values can differ by some points, above all while glucose moves quickly. If you feel unwell and the reading does not fit, measure with a finger prick.
`,
};
