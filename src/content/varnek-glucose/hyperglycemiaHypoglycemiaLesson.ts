import type { ArticleSource } from '@/content/writing/articlesOf';

export const hyperglycemiaHypoglycemiaLesson: ArticleSource = {
  slug: 'varnek-hyperglycemia-hypoglycemia',
  title: 'High and low glucose',
  published: '2024-05-03',
  screens: ['MY-DATA-SPIKE_COUNT'],
  film: '9fb495747b3dbefff589ee8f14a7337361646f902710',
  text: `
Above 180 mg/dL for long, or below 70 with trembling and sweating, is worth a talk with your doctor. If you take insulin, follow the plan that you have agreed on.
`,
};
