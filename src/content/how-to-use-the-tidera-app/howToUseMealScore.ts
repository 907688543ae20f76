/*
 * Explains the day's mean meal score and how to raise it.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * A mean hides single meals: scores of 9 and 5 give 7. The food itself counts beside the glucose
 * line, so a flat line does not ensure a 10.
 */
export const howToUseMealScore: ArticleSource = {
  slug: 'how-to-use-meal-score',
  title: 'Meal score',
  published: '2023-10-03',
  screens: ['MY-DATA-MEAL_SCORE_AVG', 'ZONE-REVIEW'],
  text: `
The mean score of the day's meals, from 1 to 10.

**What it tells**

10 means that your glucose stayed calm after eating, 1 that it rose high or long. A 7 or more is a good meal. What is eaten counts too, so that a steady line alone does not make a healthy meal.

**What helps**

- Vegetables and protein first, carbs last
- Smaller portions of bread, rice and sweets
- Ten minutes of walking afterwards
`,
};
