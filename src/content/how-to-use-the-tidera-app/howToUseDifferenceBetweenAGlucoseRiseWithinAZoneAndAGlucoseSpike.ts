/*
 * Separates two terms that are easily confused: the rise within a zone and a spike.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * A rise is measured from the level at the start of eating: from 95 to 125 it is 30. A spike needs
 * height and speed but no logged meal.
 */
export const howToUseDifferenceBetweenAGlucoseRiseWithinAZoneAndAGlucoseSpike: ArticleSource = {
  slug: 'how-to-use-difference-between-a-glucose-rise-within-a-zone-and-a-glucose-spike',
  title: 'A rise and a spike: what is the difference?',
  published: '2023-10-30',
  text: `
Every meal with carbs raises glucose. The rise of a zone is how far it went up from where it stood when you began to eat.

**A spike** is a rise that goes high and fast. It is marked on your chart with the number of points it climbed, whether or not you logged a meal.

So a meal can have a rise without a spike, and a spike can have no meal: stress, hard exercise or a food that you forgot to log.
`,
};
