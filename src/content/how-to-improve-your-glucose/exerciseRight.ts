/*
 * Supplies the article that compares three kinds of exercise by what each does to the glucose
 * line.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The part on short and hard efforts explains a rise that could otherwise look like a bad result,
 * so it should not be cut to the number alone. It matches
 * metabolicBasicsHowDoesExerciseAffectGlucose, which also says that hard efforts can raise glucose
 * for a while. The link strength-and-insulin is shared with the article on insulin resistance.
 */
export const exerciseRight: ArticleSource = {
  slug: 'exercise-right',
  title: 'Find the exercise that suits your glucose',
  published: '2023-10-03',
  screens: ['MY-DATA-EXERCISE_DURATION'],
  text: `
Not every workout looks the same on your chart, and all of them are good for you.

## Easy and long

Walking, cycling or swimming at a pace at which you can talk mostly lowers glucose while you move.

## Short and hard

Sprints and heavy weights can raise it for a while: your liver lends your muscles fuel. This rise is no sign of a poor meal or of poor health.

## Strength

More muscle gives glucose more room to go, also while you rest. Two sessions a week are a good aim.

Log your workouts, or import them from your phone's health app, and see which one is followed by your calmest hours.

Read on: [why a hard workout can raise your glucose](post:why-workouts-raise-glucose), [strength and insulin](post:strength-and-insulin), [strength training after fifty](post:strength-after-fifty), [what to eat before a workout](post:what-to-eat-before-a-workout) and [why short walks add up](post:steps-through-the-day).
`,
};
