/*
 * Supplies the film lesson on how fat delays and lowers the glucose rise.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * Fourth in its list, so (3 + 1) * 10 puts it at position 40.
 */
export const fatGlucoseRegulationLesson: ArticleSource = {
  slug: 'varnek-fat-glucose-regulation',
  uuid: 'dbd5f72d-c262-4a12-9e3a-3124184fdda5',
  title: 'Fat and glucose',
  published: '2024-08-07T12:11:13.411Z',
  date: '2024-05-03 12:00',
  screens: ['MY-DATA-TOTAL_FAT'],
  film: '975ced4377368f5f6f9cadcfbc621cf81c23d235b2a3',
  text: `
Fat slows the stomach, so that glucose rises later and lower. Much saturated fat over months can make cells answer insulin less.
`,
};
