/*
 * Supplies the news item that announces the film lessons and points to the library.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The date repeats the publication day only to set noon, where the default would be midnight. The
 * number of series in the text is fixed wording and does not follow the collections.
 */
export const whatsNewVarnekMetabolicHealthVideoSeries: ArticleSource = {
  slug: 'whats-new-varnek-metabolic-health-video-series',
  title: 'Short lessons on metabolic health',
  published: '2024-05-30',
  date: '2024-05-30 12:00',
  film: 'd00941a718db06d8d4a6c56ba18af881dcac011ccd65',
  hasPoster: true,
  prominence: 'full-screen',
  text: `
Short lessons of **one to two minutes** each: what glucose, insulin and sleep have to do with how you feel.

- Seven series, from glucose to aging
- Each lesson with its main points in writing

You find them in the library. Bookmark one to watch it later.
`,
};
