import type { ArticleSource } from '@/content/writing/articlesOf';

export const insulinResistanceLesson: ArticleSource = {
  slug: 'varnek-insulin-resistance',
  title: 'Insulin resistance',
  published: '2024-05-03',
  film: 'b523ae98ad301ed05eaa4a8952130b8675885b11ed69',
  text: `
Cells that hear insulin all the time stop listening. Muscles at work listen again, which is why exercise helps so much.
`,
};
