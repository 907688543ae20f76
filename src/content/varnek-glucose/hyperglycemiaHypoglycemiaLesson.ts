/*
 * Tells what to do at both ends: below 70 mg/dL with symptoms, 15 grams of sugar and a new check
 * after 15 minutes; above 180 for long, a doctor. Change these numbers with medical care.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const hyperglycemiaHypoglycemiaLesson: ArticleSource = {
  slug: 'varnek-hyperglycemia-hypoglycemia',
  uuid: '34fce7ba-e4dd-4cd2-8316-620aa39ba8b6',
  title: 'High and low glucose',
  published: '2024-08-06T17:24:05.311Z',
  date: '2024-05-03 12:00',
  screens: ['MY-DATA-SPIKE_COUNT'],
  film: '9fb495747b3dbefff589ee8f14a7337361646f902710',
  text: `
Below 70 mg/dL with trembling or sweating, take 15 grams of sugar at once and check again after 15 minutes. Above 180 for long, call your doctor. With vomiting, great thirst or deep breathing, high glucose is an emergency.
`,
};
