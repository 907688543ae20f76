/*
 * Supplies the article on how stress raises glucose without any food, and on what calms it.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The liver's release under stress is also named in metabolicBasicsWhatCanCauseAGlucoseSpike, so a
 * correction to the explanation belongs in both texts.
 */
export const stressAndGlucose: ArticleSource = {
  slug: 'stress-and-glucose',
  title: 'Stress and your glucose',
  published: '2024-08-15T16:43:40.414Z',
  date: '2023-06-30 00:00',
  uuid: '541588ac-eed6-4fbf-896b-ec889a0935ca',
  screens: ['MY-DATA-MINDFUL_MINUTES'],
  film: '8ff39fd96664864f75b10eaa795019c34423c950e37a',
  hasPoster: true,
  text: `
Under stress your body prepares to fight or run: the liver releases glucose, and cells answer insulin less.

If you then neither fight nor run, the glucose stays in your blood for a while. A line that climbs during a meeting is the proof.

Slow breathing, a walk and enough sleep bring it down. [Read more](post:five-minutes-of-calm).
`,
};
