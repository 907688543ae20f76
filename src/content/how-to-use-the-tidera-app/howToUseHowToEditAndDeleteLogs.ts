import type { ArticleSource } from '@/content/writing/articlesOf';

export const howToUseHowToEditAndDeleteLogs: ArticleSource = {
  slug: 'how-to-use-how-to-edit-and-delete-logs',
  title: 'Change or delete a log',
  published: '2024-02-21',
  film: 'c8a79e3e02898ddfcabef66c04964625421fb5312f8b',
  hasPoster: true,
  featureFlag: 'mobile_macros_logging_release_20240220',
  text: `
1. Find the log on Today.
2. Press and hold it, or press its menu.
3. Choose **Edit** or **Delete log**.

Scores and macros follow as soon as the change has been saved, also for past days.

[Tell us what you think of it](short:feedback).
`,
};
