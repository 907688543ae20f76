/*
 * Supplies the answer on wearing a sensor in endurance sports: which way glucose may move, why
 * direction says more than one value, how to keep the patch on, and that medicine must not be
 * decided by it.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const canIUseBiosensorsForEnduranceSports: ArticleSource = {
  slug: 'can-i-use-biosensors-for-endurance-sports',
  title: 'Can I use a biosensor for endurance sports?',
  published: '2026-01-14T22:22:41.482Z',
  date: '2024-09-20 00:00',
  uuid: '026ecdb4-3da2-4434-8cdf-1cbbac5d0af1',
  film: 'eb9daf88b187821e2bac3a5e60a96e391bdbd45686b5',
  text: `
Yes, and it can teach you a lot about fueling.

Hard efforts can raise glucose, long ones can lower it. Both are expected.

Readings follow your blood by some minutes, so look at the direction rather than at a single value.

Sweat can loosen the adhesive. An overpatch helps on long days.

Never use the sensor to decide on medicine.
`,
};
