/*
 * Supplies the film lesson on cells that no longer answer insulin well.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The slug also names the picture, varnek-insulin-resistance.jpg, so a new slug needs a renamed
 * picture.
 */
export const insulinResistanceLesson: ArticleSource = {
  slug: 'varnek-insulin-resistance',
  uuid: 'b1f418b2-97ec-443f-8a93-d763fe1b0148',
  title: 'Insulin resistance',
  published: '2024-08-06T18:44:58.399Z',
  date: '2024-05-03 12:00',
  film: 'b523ae98ad301ed05eaa4a8952130b8675885b11ed69',
  text: `
Cells that hear insulin all the time stop listening. Muscles at work listen again, which is why exercise helps so much.
`,
};
