/*
 * Contrasts inflammation that heals with the kind that lingers, which harms vessels and weakens
 * the response to insulin; the companion lesson covers its causes.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const inflammationLesson: ArticleSource = {
  slug: 'varnek-inflammation',
  uuid: '81a52a2a-f305-40f6-8018-0f674b9eb7c3',
  title: 'Inflammation',
  published: '2024-08-07T12:49:06.179Z',
  date: '2024-05-03 12:00',
  film: 'f0aeaad20979b2b24d06dcd77c1706f0bf66978c7e37',
  text: `
It heals a wound and fights a cold. When a low fire keeps burning, it harms vessels and makes cells deaf to insulin.
`,
};
