/*
 * Offers three habits against spikes, on the order of foods and a walk of ten minutes, and names
 * the screens for spike duration and count.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const mitigatingGlucoseSpikesLesson: ArticleSource = {
  slug: 'varnek-mitigating-glucose-spikes',
  uuid: 'ac4eb2f0-bbd7-4804-a3be-4a705d917940',
  title: 'Taming a spike',
  published: '2024-08-06T16:51:38.691Z',
  date: '2024-05-03 12:00',
  screens: ['MY-DATA-SPIKE_DURATION', 'MY-DATA-SPIKE_COUNT'],
  film: 'd985b253628e448c76a772b637f515fddfa40a0096e6',
  text: `
Vegetables first, carbs last, and ten minutes of walking: three habits that need no ban on any food.
`,
};
