import type { ArticleSource } from '@/content/writing/articlesOf';

export const newFullscreenGlucoseChart: ArticleSource = {
  slug: 'new-fullscreen-glucose-chart',
  title: 'Turn your phone for a wider chart',
  published: '2024-07-17',
  featureFlag: 'mobile_today_tab_fullscreen_glucose_chart_release_20240710',
  text: `
Hold your phone sideways on Today, and the glucose line fills the screen.
`,
};
