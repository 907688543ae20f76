/*
 * Packages the comparison of morning and evening training as a typed constant whose body argues
 * for both sides before leaving the decision to the reader's own test.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The closing advice takes four weeks, two for mornings and two for evenings, and lets the count
 * of sessions decide. The description's "casting vote" points to that ending, so the two belong
 * together.
 */
export const morningOrEveningWorkout: PostSource = {
  slug: 'morning-or-evening-workout',
  title: 'Is it better to train in the morning?',
  category: 'Exercise',
  tags: ['Timing', 'Habits', 'Sleep'],
  published: '2021-12-27',
  description: 'Science leans a little to the afternoon. Your calendar has the casting vote.',
  text: `
Body temperature peaks late in the day, so muscles are warmer and most people are a few percent stronger between four and seven. In men with type 2 diabetes, intervals in the afternoon lowered glucose, while the same ones in the morning raised it for a while.

The morning has other strengths. Nothing has gone wrong yet, and people who exercise early skip it less often. Before breakfast you burn more fat during the session, though over a whole day it evens out. And light outdoors at seven sets your clock for the night.

Hard training within an hour of bedtime can keep you awake. Stretching and an easy walk cannot.

Try two weeks of each, look at your glucose, sleep and mood, and count how often you really went. The last number usually decides.
`,
};
