/*
 * Supplies the news item on macros that are added up from logged foods.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * With prominence and featureFlag left out, both are empty strings in the record, while the film
 * still has its own picture.
 */
export const whatsNewNewMacroLogging: ArticleSource = {
  slug: 'whats-new-new-macro-logging',
  title: 'Log foods with their macros',
  published: '2024-04-17',
  date: '2024-02-21 00:00',
  film: 'dd193d4e869da18f2d6e9b9c0be751cf2fe334f086b2',
  hasPoster: true,
  text: `
Search foods or scan packages, and their macros are **added up for you**.

- See protein, fat, carbs and fiber of each meal and of the whole day.
- Change an amount, and everything follows.

Start with your next meal: press **+** and choose **Search**.
`,
};
