/*
 * Lists two glucose ranges for adults without diabetes, before breakfast and two hours after a
 * meal; both are in mg/dL, so a reader using mmol/L must convert them.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const whatIsNormalGlucose: ArticleSource = {
  slug: 'what-is-normal-glucose',
  uuid: '644b3c2d-43c3-4032-bac8-680b46a72e27',
  title: 'What is a normal glucose level?',
  published: '2026-01-14T22:15:38.625Z',
  date: '2023-10-23 00:00',
  text: `
For adults without diabetes:

- **Before breakfast**: 70 to 99 mg/dL
- **Two hours after a meal**: below 140 mg/dL

Short times outside are common. If your values lie outside often, talk to your doctor: a sensor makes no diagnosis.
`,
};
