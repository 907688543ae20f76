import type { ArticleSource } from '@/content/writing/articlesOf';

export const newTideraPrograms: ArticleSource = {
  slug: 'new-tidera-programs',
  title: 'Programs',
  published: '2024-03-20',
  prominence: 'silent',
  text: `
A program sets targets that fit your goal, from steadier glucose to a healthy heart.
`,
};
