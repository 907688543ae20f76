/*
 * Follows what comes after a fast rise: much insulin, then perhaps a fall below the starting
 * point, and hunger within hours. No screen is named.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const hormoneResponseToGlucoseSpikesLesson: ArticleSource = {
  slug: 'varnek-hormone-response-to-glucose-spikes',
  uuid: '6ad1fef1-4390-498f-88e3-e9e6b5b15adf',
  title: 'Hormones after a spike',
  published: '2024-08-06T17:38:01.590Z',
  date: '2024-05-03 12:00',
  film: '34cd94c16ed3b6efbae026c702a210ec67ecbc980b22',
  text: `
A fast rise calls for much insulin. Glucose can then fall below where it began, and hunger hormones answer within hours.
`,
};
