import type { ArticleSource } from '@/content/writing/articlesOf';

export const heartHealthProgram: ArticleSource = {
  slug: 'heart-health-program',
  title: 'The Heart Health program',
  published: '2024-03-20',
  screens: ['PROGRAMS-HEART-HEALTH'],
  text: `
For your heart and vessels.

- Less saturated fat, more fiber
- 150 minutes of exercise a week
- Sleep of seven hours and more

A lab test before and after shows what has changed.
`,
};
