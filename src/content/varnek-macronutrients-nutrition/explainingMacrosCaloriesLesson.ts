/*
 * Supplies a written article, with no film, on how the calories of food divide among carbs,
 * protein and fat.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * Without a film the video list stays empty. Since published is only a day, the default date can
 * be made by adding 00:00.
 */
export const explainingMacrosCaloriesLesson: ArticleSource = {
  slug: 'explaining-macros-calories',
  title: 'Macros and calories explained',
  published: '2024-05-03',
  screens: ['PROGRAMS-WEIGHT-CHANGE'],
  text: `
Calories measure how much energy food has. Macros tell where it comes from.

- **Carbs**: 4 calories a gram. They raise glucose most.
- **Protein**: 4 calories a gram. It builds muscle and keeps you full.
- **Fat**: 9 calories a gram. It gives lasting energy.

The chart shows which share of your calories each of them gave. Fiber is part of the carbs and gives hardly any.

There is no single right split. More protein and fiber and fewer refined carbs suit most people.
`,
};
