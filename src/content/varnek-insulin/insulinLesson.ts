import type { ArticleSource } from '@/content/writing/articlesOf';

export const insulinLesson: ArticleSource = {
  slug: 'varnek-insulin',
  title: 'Insulin',
  published: '2024-05-03',
  film: 'e1014c424f3b75b8198b5f58253c2dbc7c75ddfc9c51',
  text: `
This hormone lets glucose into the cells and tells the body to store energy. We need it, and in the right measure.
`,
};
