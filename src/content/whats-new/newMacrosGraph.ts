import type { ArticleSource } from '@/content/writing/articlesOf';

export const newMacrosGraph: ArticleSource = {
  slug: 'new-macros-graph',
  title: 'A new chart of your macros',
  published: '2024-07-23',
  date: '2024-07-25 00:00',
  film: '04a69241fc7434abd96faaf446f72981e2855443d13b',
  text: `
Today and My Data show at a glance which share of your day came from **protein, fat and carbs**.

- Press the chart to see the grams behind it.
- In My Data you can look at a week, a month or longer.

There is no single right split. Look for the days on which you felt well, and see what they have in common.
`,
};
