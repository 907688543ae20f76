import type { ArticleSource } from '@/content/writing/articlesOf';

export const mitigatingGlucoseSpikesLesson: ArticleSource = {
  slug: 'varnek-mitigating-glucose-spikes',
  title: 'Taming a spike',
  published: '2024-05-03',
  screens: ['MY-DATA-SPIKE_COUNT', 'MY-DATA-SPIKE_DURATION'],
  film: 'd985b253628e448c76a772b637f515fddfa40a0096e6',
  text: `
Vegetables first, carbs last, and ten minutes of walking: three habits that need no ban on any food.
`,
};
