/*
 * Answers a question on sharing: show the charts in person or as pictures.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The text describes no export or sending; it relies on the member's own screen.
 */
export const canIShareDataWithMyDoctor: ArticleSource = {
  slug: 'can-i-share-data-with-my-doctor',
  title: 'Can I share my data with my doctor?',
  published: '2023-10-03',
  film: '5d0c9e3ab71f4826e0d95c1b7a42f86e3b90cd5714fa',
  text: `
Yes. It is your data, and you choose who sees it.

Open My Data with your doctor, or take pictures of the screens that matter to you. Press a chart to read single values.
`,
};
