import type { ArticleSource } from '@/content/writing/articlesOf';

export const weightChangeProgram: ArticleSource = {
  slug: 'weight-change-program',
  title: 'The Weight program',
  published: '2024-03-20',
  screens: ['PROGRAMS-WEIGHT-CHANGE'],
  text: `
A pace that lasts: half a pound to two pounds a week.

- Enough protein, so that you keep your muscles
- A daily amount of energy that fits your goal
- Weigh in once a week, at the same time of day
`,
};
