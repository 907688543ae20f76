/*
 * Holds the lesson on small daily choices, whose point is their sum: stairs, early dinners and
 * fixed bedtimes count together rather than one by one.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const lifestyleChoicesAndImpactOnMetabolicHealthLesson: ArticleSource = {
  slug: 'varnek-lifestyle-choices-and-impact-on-metabolic-health',
  uuid: '25999f03-80c6-4f50-8fab-4ccf2f2fa6fa',
  title: 'Small choices, large effects',
  published: '2024-08-07T13:48:03.324Z',
  date: '2024-05-02 12:00',
  film: '807ebe725313d51a0f292c8c8f26d006d80126f6522e',
  text: `
Stairs, an earlier dinner, a fixed bedtime: none is much by itself. Together they shape your health more than any diet of a few weeks.
`,
};
