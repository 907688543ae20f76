import type { ArticleSource } from '@/content/writing/articlesOf';

export const newMacrosGraph: ArticleSource = {
  slug: 'new-macros-graph',
  title: 'A new chart of your macros',
  published: '2024-07-25',
  film: '04a69241fc7434abd96faaf446f72981e2855443d13b',
  text: `
See at a glance which share of your day came from protein, fat and carbs.
`,
};
