/*
 * Defines a zone and what its score from 1 to 10 sums up.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The score waits because the zone of a meal lasts two hours: last bite at 12:30, score at 14:30.
 */
export const howToUseIntroducingZoneScores: ArticleSource = {
  slug: 'how-to-use-introducing-zone-scores',
  title: 'Zone scores',
  published: '2023-10-30',
  screens: ['PROGRAMS-GLUCOSE-HEALTH'],
  text: `
A zone is the two hours after a meal, or the time of a workout, on your glucose chart. Its score from 1 to 10 sums up how your glucose answered: how high it rose, how long it stayed up and how it came back.

The score is there two hours after the last bite. Press it to see what it is made of.
`,
};
