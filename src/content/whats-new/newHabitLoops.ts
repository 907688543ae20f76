import type { ArticleSource } from '@/content/writing/articlesOf';

export const newHabitLoops: ArticleSource = {
  slug: 'new-habit-loops',
  title: 'Habit loops',
  published: '2024-01-08',
  film: '73814bc6e04ab93c9834634561ac68f7c88e3b2c2f02',
  text: `
Choose up to three habits and watch their rings fill on Today.
`,
};
