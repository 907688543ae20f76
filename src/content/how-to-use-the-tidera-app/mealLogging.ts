/*
 * Tips that make logs more exact: time, completeness, amounts and reuse.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * Time comes first because it picks the stretch of glucose line for the meal; a wrong time would
 * judge the wrong part.
 */
export const mealLogging: ArticleSource = {
  slug: 'meal-logging',
  title: 'Make your meal logs count',
  published: '2023-10-03',
  screens: ['PROGRAMS-WEIGHT-CHANGE', 'PROGRAMS-GLUCOSE-HEALTH'],
  film: 'bf45fefe178c1702619eab2b5cd1bde3312c6c30e193',
  text: `
- **Log when you begin to eat.** The time decides which part of the line belongs to the meal.
- **Add everything**, also the drink and the dressing.
- **Correct the amounts.** A plate of rice can be one cup or three.
- **Reuse.** Under Recent you find what you ate before, and under Custom your own foods and recipes.
`,
};
