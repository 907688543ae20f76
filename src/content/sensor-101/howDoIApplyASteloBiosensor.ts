/*
 * Gives the five steps for putting on a sensor, as a numbered list whose order matters: the skin
 * is cleaned and dry before the applicator is pressed on, and the patch is rubbed afterwards.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const howDoIApplyASteloBiosensor: ArticleSource = {
  slug: 'how-do-i-apply-a-stelo-biosensor',
  uuid: 'bdceed05-6bed-4590-b4f2-bfdcf43edef2',
  title: 'How do I apply Stelo?',
  published: '2026-01-14T22:19:12.685Z',
  date: '2024-09-20 00:00',
  film: 'ab5712c81543d567572bd8e6e9553ee4e2081d94a01c',
  text: `
1. Wash and dry your hands.
2. Choose a place on the back of your upper arm, away from scars, and clean it with the wipe.
3. Let it dry well.
4. Press the applicator against the skin and push the button.
5. Rub around the patch for ten seconds.

Then follow the steps in the Stelo app, which tells you when the sensor has warmed up.
`,
};
