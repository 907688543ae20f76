/*
 * Holds the lesson on menopause, which links falling estrogen to higher glucose after meals and
 * names protein, strength training and sleep as the answer.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const menopauseMetabolicHealthLesson: ArticleSource = {
  slug: 'varnek-menopause-metabolic-health',
  uuid: 'bc84edb6-5b24-43bd-940e-7b0266fb2cbe',
  title: 'Menopause',
  published: '2024-08-07T12:56:50.293Z',
  date: '2024-05-02 12:00',
  film: '7542cd18ce1a2483530603718351952db40e16b58518',
  text: `
When estrogen falls, glucose after meals often rises and fat moves to the waist. Protein, strength training and sleep matter now more than before.
`,
};
