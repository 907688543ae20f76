import type { ArticleSource } from '@/content/writing/articlesOf';

export const fastingGlucoseLesson: ArticleSource = {
  slug: 'varnek-fasting-glucose',
  title: 'Fasting glucose',
  published: '2024-05-03',
  screens: ['MY-DATA-WAKING_GLUCOSE_AVG'],
  film: '843204679584efa86a0af86b1035a13111690cbb83ca',
  text: `
Your glucose before breakfast shows how well liver and insulin keep balance overnight. Look at the mean of a week, not at one morning.
`,
};
