/*
 * Puts a number on the sensor's accuracy, an average distance of about 8 to 9 percent from a lab
 * value, and names the times when single readings deserve less weight.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const steloAccuracy: ArticleSource = {
  slug: 'stelo-accuracy',
  uuid: '94cc025c-c974-4cbf-82e1-cf5403378fda',
  title: 'How accurate is Stelo?',
  published: '2026-01-14T22:19:23.611Z',
  date: '2023-10-23 00:00',
  film: '5c8cdc4fe5156a77159d84ee7c3af9ffedb794c03672',
  hasPoster: true,
  text: `
On average its readings lie within about 8 to 9 percent of a lab value.

It is less exact in the first day, when you lie on it, and while glucose changes quickly. Look at patterns over days rather than at single points.
`,
};
