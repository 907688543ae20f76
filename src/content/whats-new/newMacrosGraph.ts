/*
 * Supplies the news item on the chart of energy from protein, fat and carbs.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * Here the date is two days after publication, not before it, so the item ranks as newer than the
 * default would make it.
 */
export const newMacrosGraph: ArticleSource = {
  slug: 'new-macros-graph',
  title: 'A new chart of your macros',
  published: '2024-07-23',
  date: '2024-07-25 00:00',
  film: '04a69241fc7434abd96faaf446f72981e2855443d13b',
  text: `
My Data shows at a glance which share of your energy came from **protein, fat and carbs**.

- Open My Nutrition in My Data, and choose from one week to three months.
- The grams of each nutrient stand below the chart, and those of the day on Today.

There is no single right split. Look for the days on which you felt well, and see what they have in common.
`,
};
