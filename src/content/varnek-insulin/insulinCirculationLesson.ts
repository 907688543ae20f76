import type { ArticleSource } from '@/content/writing/articlesOf';

export const insulinCirculationLesson: ArticleSource = {
  slug: 'varnek-insulin-circulation',
  title: 'Insulin in your blood',
  published: '2024-05-03',
  film: 'fd9a1b35af184b1ebb0ac0157e67e7408b8a935bc0e2',
  text: `
Insulin rises within minutes of the first bite and should be back within hours. Snacking all day keeps it up.
`,
};
