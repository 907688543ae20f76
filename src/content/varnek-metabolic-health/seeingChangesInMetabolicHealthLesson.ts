/*
 * Supplies the film lesson on how soon better habits show in measured values.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * With screens, prominence and featureFlag left out, the record gets an empty list and two empty
 * strings.
 */
export const seeingChangesInMetabolicHealthLesson: ArticleSource = {
  slug: 'varnek-seeing-changes-in-metabolic-health',
  uuid: 'a6604f14-8815-4606-a2fe-45b47a0abc85',
  title: 'When will I see changes?',
  published: '2024-08-06T14:37:10.744Z',
  date: '2024-05-03 12:00',
  film: '443084fa540128376307d809a3e7b6660cf0f559b92d',
  text: `
Glucose after meals can improve within days, waking glucose within weeks. Lab values follow after about three months, so that is a good time to test again.
`,
};
