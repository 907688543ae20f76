/*
 * Supplies the news item on protein and fiber as daily habits.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * As no date is given, published has to stay a bare day: the default date is that day followed by
 * 00:00.
 */
export const newUpdateCustomizeHabitLoopsPlusProteinAndFiber: ArticleSource = {
  slug: 'new-update-customize-habit-loops-plus-protein-and-fiber',
  title: 'Protein and fiber as habits',
  published: '2024-02-28',
  prominence: 'silent',
  text: `
**Protein** and **fiber** can now be habit loops, each with a target of your own.

- Open My Program and press a habit to change its target.
- The ring on Today fills as you log your meals.

Both keep you full for longer and calm the line after a meal.
`,
};
