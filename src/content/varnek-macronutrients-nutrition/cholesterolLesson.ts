/*
 * Supplies the film lesson on where cholesterol comes from and what counts for the heart.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * A date is needed here: published is a full timestamp, and the default would put 00:00 after its
 * Z.
 */
export const cholesterolLesson: ArticleSource = {
  slug: 'varnek-cholesterol',
  uuid: 'afeedd18-b8a5-4c0f-bbd0-162364227e87',
  title: 'Cholesterol',
  published: '2024-08-07T11:17:44.996Z',
  date: '2024-05-03 12:00',
  film: '3c018a85ca98c7665dbbf0eb10689e2c1388e89ddb97',
  text: `
Your body makes most of its cholesterol itself and needs it for cells and hormones. What counts for your heart is how many particles carry it, and what your food and weight do to them.
`,
};
