/*
 * Lists what keeps inflammation going and what calms it, as the practical half to the lesson that
 * explains inflammation; it names no data screen.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const inflammatoryResponsesLesson: ArticleSource = {
  slug: 'varnek-inflammatory-responses',
  uuid: '6a62e7c4-78dc-4e7f-aaec-52d4314927f6',
  title: 'What fans the fire',
  published: '2024-08-07T12:34:32.989Z',
  date: '2024-05-03 12:00',
  film: '89f0358024a972fb72e38797d43a657502b9ae43abf5',
  text: `
Too little sleep, smoking, much fat around the waist and processed food keep inflammation up. Vegetables, fish and movement calm it.
`,
};
