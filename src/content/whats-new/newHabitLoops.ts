/*
 * Supplies the news item that explains daily habit goals and their rings.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The date is seven months before publication, so by date this ranks as much older news than its
 * published day suggests. Its position, 100, depends on neither.
 */
export const newHabitLoops: ArticleSource = {
  slug: 'new-habit-loops',
  title: 'Habit loops',
  published: '2024-08-08',
  date: '2024-01-08 00:00',
  film: '73814bc6e04ab93c9834634561ac68f7c88e3b2c2f02',
  hasPoster: true,
  text: `
A habit loop is a small goal that you meet every day, such as a walk after lunch or 25 grams of fiber.

## How it works

1. Your program begins with **three** habits. In Explore Metabolism you choose them yourself.
2. Watch their rings fill on Today.
3. Close them often enough, and they become second nature.

Is one too easy or too hard? Change its target in My Program.
`,
};
