/*
 * Explains what a habit loop is, how it fills and where its target is changed.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The limit of three is repeated in the guide to protein and fiber loops, and the 8,000 steps
 * match the steps article; change them together.
 */
export const habitLoops: ArticleSource = {
  slug: 'habit-loops',
  title: 'Habit loops',
  published: '2024-01-08',
  film: '4299c09461e546c6d252cfc2a3e0d826ce4eb381a94d',
  hasPoster: true,
  text: `
Large changes are made of small ones that you repeat. A habit loop is a ring that fills as you reach the day's target, such as 30 grams of fiber or 8,000 steps.

**You follow up to three at a time.** That is enough to matter and little enough to keep up.

**They fill by themselves** from your logs, your sensor and your phone's health app. Press them on Today to see how you have done this week. Press one of them there, then **Edit**, to change its target.
`,
};
