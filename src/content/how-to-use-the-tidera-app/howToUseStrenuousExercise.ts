/*
 * Explains a rise that is healthy: the liver releasing glucose during hard exercise.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * Ticking Strenuous? matters because the zone then shows a heart, so this expected rise is not
 * shown as a score.
 */
export const howToUseStrenuousExercise: ArticleSource = {
  slug: 'how-to-use-strenuous-exercise',
  title: 'Why hard exercise can raise glucose',
  published: '2023-10-30',
  screens: ['PROGRAMS-HEART-HEALTH'],
  text: `
During sprints, heavy lifting or a race your liver releases more glucose than your muscles can use at once. The line climbs, and comes down within an hour or so.

This is a healthy answer, and it fades as you get fitter. Tick **Strenuous?** when you log the workout: its zone then shows a heart in place of a score.
`,
};
