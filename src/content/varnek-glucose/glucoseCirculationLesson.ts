import type { ArticleSource } from '@/content/writing/articlesOf';

export const glucoseCirculationLesson: ArticleSource = {
  slug: 'varnek-glucose-circulation',
  title: 'How glucose travels',
  published: '2024-05-03',
  film: '67265ba7ceacff4bc2a8134eefc95d50ad6938007f82',
  text: `
In all of your blood there is only about a teaspoon of glucose at any time. Insulin and the liver keep it there, within narrow bounds.
`,
};
