/*
 * Supplies the film lesson on how long insulin stays raised after eating.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * First in the insulin collection, so index 0 gives it position 10.
 */
export const insulinCirculationLesson: ArticleSource = {
  slug: 'varnek-insulin-circulation',
  uuid: '82e6cf35-fec0-4a7d-adcf-fdae3f9c62db',
  title: 'Insulin in your blood',
  published: '2024-08-06T18:50:16.625Z',
  date: '2024-05-03 12:00',
  film: 'fd9a1b35af184b1ebb0ac0157e67e7408b8a935bc0e2',
  text: `
Insulin rises within minutes of the first bite and should be back within hours. Snacking all day keeps it up.
`,
};
