/*
 * Contains the post on a weekly look at sensor data, built around a numbered list of questions.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The lead-in says four questions and the list runs from 1 to 4, so both change together. The
 * figure of some two thousand readings fits one reading every five minutes: 12 an hour, 288 a day,
 * 2,016 in seven days. A different interval would need a different figure.
 */
export const sundayReview: PostSource = {
  slug: 'sunday-review',
  title: 'Ten minutes on Sunday evening',
  category: 'Habits',
  tags: ['Planning', 'Data', 'Behavior'],
  published: '2024-09-19',
  description: 'Look back with a cup of tea, and look ahead with a pen.',
  text: `
A sensor gives you some two thousand readings a week, and a week gives you one chance to learn from them. Sit down with the app and go through four questions.

1. Which meal went best? Plan it twice for the coming week.
2. Which day was the roughest, and what came before it? Often the answer is sleep.
3. What did I do that nobody could measure? Perhaps you were patient with a child.
4. What's in the way next week? A trip, a birthday, a late meeting. Decide now what you'll do about it.

Write one sentence, no more: "On Thursday I eat before the meeting." Decisions with a day and a place are kept two or three times as often as good intentions.

Then close the app. A review that lasts an hour happens once. One that lasts ten minutes becomes a habit, and a habit is what you were looking for.
`,
};
