/*
 * Steps for editing, copying or deleting a log, and for correcting just a meal's time.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The macro overview links to this slug and has the same feature flag, so a change to either
 * string concerns both.
 */
export const howToUseHowToEditAndDeleteLogs: ArticleSource = {
  slug: 'how-to-use-how-to-edit-and-delete-logs',
  title: 'Change or delete a log',
  published: '2024-02-21',
  film: 'c8a79e3e02898ddfcabef66c04964625421fb5312f8b',
  hasPoster: true,
  featureFlag: 'mobile_macros_logging_release_20240220',
  text: `
1. Find the log on Today and press it.
2. Press the three dots at the top.
3. Choose whether to edit, copy or delete it. If only the time of a meal is wrong, press **Edit meal time**.

Scores and macros follow as soon as the change has been saved, also for past days.

[Tell us what you think of it](short:feedback).
`,
};
