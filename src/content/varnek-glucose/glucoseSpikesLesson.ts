/*
 * Explains how a spike arises, when glucose arrives faster than insulin clears it, and names the
 * same two data screens as the lesson on their shape.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const glucoseSpikesLesson: ArticleSource = {
  slug: 'varnek-glucose-spikes',
  uuid: '7c20af86-4c62-4f9e-8ef5-0c786e299dad',
  title: 'Glucose spikes',
  published: '2024-08-06T18:03:34.852Z',
  date: '2024-05-03 12:00',
  screens: ['MY-DATA-SPIKE_COUNT', 'MY-DATA-SPIKE_DURATION'],
  film: '489dfd333add6969273b019269f41bbbe8dac673da02',
  text: `
When more glucose arrives than insulin can clear, the line shoots up. What you eat with your carbs, and what you do afterwards, decides how far.
`,
};
