/*
 * Teaches reading a spike by its form: narrow peaks from sugar, broad hills from large fatty
 * meals. It names the screens for both duration and count of spikes.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const glucoseSpikeShapeDurationLesson: ArticleSource = {
  slug: 'varnek-glucose-spike-shape-duration',
  uuid: '0c7e230d-bb90-4cbc-be06-aa3bb9987731',
  title: 'The shape of a spike',
  published: '2024-08-06T17:46:37.048Z',
  date: '2024-05-03 12:00',
  screens: ['MY-DATA-SPIKE_DURATION', 'MY-DATA-SPIKE_COUNT'],
  film: '919ddf22374c4d206211bdc9b8f6472f91637e21d6a6',
  text: `
A steep and narrow peak mostly comes from sugar or juice. A broad hill comes from large and fatty meals, and it weighs more.
`,
};
