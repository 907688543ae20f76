/*
 * Covers two ways for exercise to get in: imported from a watch or logged by hand.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The import half assumes that the health app is already connected; the steps for that are in the
 * article on connecting it.
 */
export const howToLogAndImportActivityAndExercise: ArticleSource = {
  slug: 'how-to-log-and-import-activity-and-exercise',
  title: 'Log and import exercise',
  published: '2023-10-30',
  screens: ['PROGRAMS-HEART-HEALTH', 'PROGRAMS-WEIGHT-CHANGE'],
  film: '181648a922083fe3db829e2c384c0c249eae82810967',
  text: `
**Import it.** Workouts that your watch records arrive by themselves once your phone's health app is connected.

**Log it.** Press **+**, then **Exercise**. Say what you did, set the time, and press **Save**.

Exercise appears on your glucose chart, and a workout of some length gets a zone of its own.
`,
};
