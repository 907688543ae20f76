/*
 * Supplies the article on what exercise does to glucose, told in order of time: during,
 * afterwards, and as a habit.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * MY-DATA-EXERCISE_DURATION also stands in the screens of activityAfterMeal and exerciseRight. The
 * text allows for a rise during hard efforts, which exerciseRight explains further, so the two
 * should keep agreeing.
 */
export const metabolicBasicsHowDoesExerciseAffectGlucose: ArticleSource = {
  slug: 'metabolic-basics-how-does-exercise-affect-glucose',
  title: 'How exercise affects glucose',
  published: '2024-08-07T03:10:24.297Z',
  date: '2023-06-30 00:00',
  uuid: '09dd5df1-45ff-4b71-a6fa-95a75c85f3a6',
  screens: ['MY-DATA-EXERCISE_DURATION'],
  film: 'f612df9f691a49b8f78fe1489723163715c80d8dc317',
  hasPoster: true,
  text: `
## While you move

Muscles take up glucose, even with little insulin. Gentle exercise mostly lowers the line. Short and hard efforts can raise it for a while.

## Afterwards

Your body stays more sensitive to insulin for a day or two.

## What to do with it

A walk after dinner and two strength sessions a week go a long way. [Read more](post:walk-after-meals).
`,
};
