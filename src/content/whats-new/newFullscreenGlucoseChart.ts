/*
 * Supplies the news item on the glucose chart that opens when the phone is turned.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The date is sixteen days before publication. Setting hasPoster here would change nothing as long
 * as there is no film.
 */
export const newFullscreenGlucoseChart: ArticleSource = {
  slug: 'new-fullscreen-glucose-chart',
  title: 'Turn your phone for a wider chart',
  published: '2024-08-02',
  date: '2024-07-17 00:00',
  featureFlag: 'mobile_today_tab_fullscreen_glucose_chart_release_20240710',
  text: `
Hold your phone **sideways** on Today, and the glucose line fills the screen.

- Move a finger along the line to read any moment.
- Your meals and workouts stand where they happened.

Turn the phone back to return to your day.
`,
};
