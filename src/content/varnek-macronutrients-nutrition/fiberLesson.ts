/*
 * Supplies the film lesson on what fiber does.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The content id is derived from the slug, while the uuid is written out: a new slug changes only
 * the former.
 */
export const fiberLesson: ArticleSource = {
  slug: 'varnek-fiber',
  uuid: 'fe01a26c-8224-481c-80fb-95756c230888',
  title: 'Fiber',
  published: '2024-08-07T11:55:29.327Z',
  date: '2024-05-03 12:00',
  screens: ['MY-DATA-TOTAL_FIBER'],
  film: 'e8f62d06dde87fb6854f1cf811d65032c284256ab274',
  text: `
Fiber slows the way of sugar into the blood and feeds the bacteria of your gut. Most people get about half of what is advised.
`,
};
