/*
 * Tells the reader in two sentences that the sensor comes calibrated from the factory, as a plain
 * record without film or screens.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const canIManuallyCalibrateStelo: ArticleSource = {
  slug: 'can-i-manually-calibrate-stelo',
  title: 'Can I calibrate Stelo by hand?',
  published: '2026-01-14T22:17:41.119Z',
  date: '2023-10-23 00:00',
  uuid: 'a390805b-4b2d-4c89-ac59-4b569e41a781',
  text: `
No. Stelo is calibrated at the factory, so there is nothing for you to do.
`,
};
