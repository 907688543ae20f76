/*
 * Answers whether the glucose sensor may get wet, as an article record that sensor101 lists, with
 * a depth and a time limit for two makes of sensor and advice on drying and loose edges.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const canIGetMyBiosensorWet: ArticleSource = {
  slug: 'can-i-get-my-biosensor-wet',
  title: 'Can I get my biosensor wet?',
  published: '2026-01-14T22:17:20.895Z',
  date: '2023-06-30 00:00',
  uuid: 'f3b7434f-ecbb-4d02-a02e-fceed63dbf06',
  prominence: 'full-screen',
  text: `
Yes. You can shower, bathe and swim with it.

- Keep a Stelo or another Dexcom no deeper than 8 feet, and no longer than 24 hours at a time.
- A FreeStyle Libre takes 3 feet for half an hour.
- Hot tubs and saunas can loosen the adhesive and disturb readings.

Dab it dry afterwards. If the edge comes loose, put an overpatch on it.
`,
};
