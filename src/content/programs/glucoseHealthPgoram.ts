import type { ArticleSource } from '@/content/writing/articlesOf';

export const glucoseHealthPgoram: ArticleSource = {
  slug: 'glucose-health-pgoram',
  title: 'The Glucose Health program',
  published: '2024-03-20',
  screens: ['PROGRAMS-GLUCOSE-HEALTH'],
  text: `
Calmer glucose, step by step.

- Find the meals that bring your highest rises
- Change one of them at a time
- Walk after eating, and eat earlier in the evening

Your targets are steps, fiber and the hours between dinner and bed. Give them sixty days.
`,
};
