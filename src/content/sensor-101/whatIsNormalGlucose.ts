import type { ArticleSource } from '@/content/writing/articlesOf';

export const whatIsNormalGlucose: ArticleSource = {
  slug: 'what-is-normal-glucose',
  title: 'What is a normal glucose level?',
  published: '2023-10-22',
  text: `
For adults without diabetes:

- **Before breakfast**: 70 to 99 mg/dL
- **Two hours after a meal**: below 140 mg/dL

Short times outside are common. If your values lie outside often, talk to your doctor: a sensor makes no diagnosis.
`,
};
