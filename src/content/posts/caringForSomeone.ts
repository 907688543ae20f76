/*
 * Addresses people who look after a relative, in an article kept as one object with its prose in a
 * multi-line string.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The three things to protect are spelled out right after they are announced: one meal, ten
 * minutes outside, one person who asks. The quoted request works as an example because it names a
 * person, a day and a two-hour span. The line about glucose is worded to avoid blame, a tone that
 * edits should keep.
 */
export const caringForSomeone: PostSource = {
  slug: 'caring-for-someone',
  title: 'When you care for somebody else',
  category: 'Sleep & Stress',
  tags: ['Family', 'Stress', 'Support'],
  published: '2024-01-16',
  description: 'You know the times of all their pills. When did you last see your own doctor?',
  text: `
More than fifty million Americans look after a sick or old relative. Many of them sleep badly, eat standing up and put off their own appointments. Studies find more high blood pressure and depression among those who feel overburdened.

You can't pour a day with thirty hours. You can protect three small things. One meal a day, sitting down. Ten minutes outside. And one person who asks how you are, and wants to know.

Let others help, and give them something exact. "Can you sit with Dad on Tuesday from two to four?" is answered more often than "I could use some help". Ask the clinic about respite care, and whether your employer offers family leave.

Keep an eye on your glucose if you wear a sensor, but don't add it to the list of things at which you fail. A line that is higher this year is no moral matter. It is a sign of how much you carry.
`,
};
