/*
 * Wraps the desk break post in a typed record, title, tags and text included.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * What matters in the study is the spread, not the sum. Over eight hours, a break every half hour
 * makes 16, and at just under two minutes each they total about half an hour, the same as the
 * single walk they were compared with.
 */
export const deskBreaks: PostSource = {
  slug: 'desk-breaks',
  title: 'What two minutes an hour can do',
  category: 'Exercise',
  tags: ['Work', 'Movement', 'Sitting'],
  published: '2022-07-04',
  description: 'Your chair is not the enemy. Your fifth hour in it is.',
  text: `
In a study from New Zealand, adults walked for less than two minutes every half hour through a day at the desk. Their glucose and insulin after meals were clearly lower than on a day with one half-hour walk followed by sitting. Muscles in your legs are the largest store for sugar that you have, and they close when you sit still.

Standing alone helps a little. Moving helps more. Make it part of something you do anyway: walk to a colleague instead of writing, take calls on your feet, use the bathroom one floor up, and drink from a small glass, which makes you get up for the next.

An alarm works for about a week, until you hate it. A rule lasts longer: nobody in this house sits through the end of an episode, or of a meeting.
`,
};
