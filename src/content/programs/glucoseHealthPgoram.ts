/*
 * Describes the glucose program as a typed article, which programs.ts imports by name and passes
 * first in its list to articlesOf.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * Links with the story: prefix name their target as two slugs with a slash between, so a renamed
 * target has to be changed here by hand; the compiler does not look inside strings.
 */
export const glucoseHealthPgoram: ArticleSource = {
  slug: 'glucose-health-pgoram',
  title: 'The Glucose Health program',
  published: '2024-03-20',
  screens: ['PROGRAMS-GLUCOSE-HEALTH'],
  text: `
Calmer glucose, **step by step**. Give it sixty days.

## The first two weeks

Eat as you always do and log your meals. Your zones show which of them bring the highest rises.

## Then change one thing at a time

- Walk for ten minutes after the meal that raises you most.
- Start with vegetables and protein, and [leave the carbs for the end](story:how-to-improve-your-glucose/eat-carbs-last).
- [Eat earlier](story:how-to-improve-your-glucose/eat-earlier-in-the-day), and leave two to three hours before bed.

Your targets are steps, fiber and the hours between dinner and bed. When they feel easy, raise them in My Program.

Do you take insulin or pills that can cause lows? Plan these changes with your doctor first.
`,
};
