import type { ArticleSource } from '@/content/writing/articlesOf';

export const whatsNewVarnekMetabolicHealthVideoSeries: ArticleSource = {
  slug: 'whats-new-varnek-metabolic-health-video-series',
  title: 'Short lessons on metabolic health',
  published: '2024-05-30',
  film: 'd00941a718db06d8d4a6c56ba18af881dcac011ccd65',
  prominence: 'full-screen',
  text: `
One to two minutes each: what glucose, insulin and sleep have to do with how you feel. You find them in the library.
`,
};
