import type { ArticleSource } from '@/content/writing/articlesOf';

export const howToUseStrenuousExercise: ArticleSource = {
  slug: 'how-to-use-strenuous-exercise',
  title: 'Why hard exercise can raise glucose',
  published: '2023-10-30',
  screens: ['PROGRAMS-HEART-HEALTH'],
  text: `
During sprints, heavy lifting or a race your liver releases more glucose than your muscles can use at once. The line climbs, and comes down within an hour or so.

This is a healthy answer. It does not lower the score of your meals, and it fades as you get fitter.
`,
};
