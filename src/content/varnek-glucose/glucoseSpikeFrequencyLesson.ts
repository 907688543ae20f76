import type { ArticleSource } from '@/content/writing/articlesOf';

export const glucoseSpikeFrequencyLesson: ArticleSource = {
  slug: 'varnek-glucose-spike-frequency',
  title: 'How often is too often?',
  published: '2024-05-03',
  screens: ['MY-DATA-SPIKE_COUNT'],
  film: '089c0ed186feaf563cd302f9c567c73df5af5d99c525',
  text: `
One spike is part of life. Several each day, month after month, ask for a change, and the meals you eat most often are the place to begin.
`,
};
