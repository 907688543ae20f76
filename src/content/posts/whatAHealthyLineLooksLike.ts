/*
 * Lays out a post on normal glucose curves as one object, with measured averages first, then
 * patterns worth a second look, and sensor error at the end.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The figures agree: 96 percent of a day is about 23 hours, which leaves roughly 58 minutes
 * outside 70 to 140, and half an hour of that is above it. Peaks over 180 are a separate, higher
 * border for concern.
 */
export const whatAHealthyLineLooksLike: PostSource = {
  slug: 'what-a-healthy-line-looks-like',
  title: 'What a healthy glucose line looks like',
  category: 'Metabolic Health',
  tags: ['Glucose', 'Spikes', 'Sensors'],
  published: '2022-07-25',
  description: 'Not flat. Think of hills, not of a table.',
  text: `
When scientists put sensors on 153 healthy people without diabetes, their average was close to 100. They spent 96 percent of the time between 70 and 140. And nearly all of them went above 140 now and then, for about half an hour a day.

So a rise to 130 after lunch that is gone within two hours is a body at work. A perfectly flat line usually means that somebody stopped eating fruit.

What deserves a second look? Peaks above 180, again and again. A line that needs more than three hours to come down. A night that stays above 110. Or a level that creeps up from month to month while you live as before.

Sensors have moods of their own, too. On the first day many read too low or too high. Two sensors on the same arm can differ by 10 to 15 points. Trust the shape more than the number, and the week more than the day.
`,
};
