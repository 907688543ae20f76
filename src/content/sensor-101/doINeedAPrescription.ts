/*
 * Says who can get a sensor without a prescription and who needs one, and sends readers who take
 * insulin or have had severe lows to their doctor before they choose.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const doINeedAPrescription: ArticleSource = {
  slug: 'do-i-need-a-prescription',
  title: 'Do I need a prescription?',
  published: '2026-01-14T22:19:32.688Z',
  date: '2024-09-20 00:00',
  uuid: '14a63146-5990-44ff-ab4d-e0fc0fd9177a',
  film: 'a6252ffc2370352749594a0d12aa3aaa697a1ae2bdc2',
  text: `
Not for Stelo. It is made for adults of 18 and older who do not use insulin.

Other sensors, such as the Dexcom G6 and G7, need one. If you take insulin or have had severe lows, talk to your doctor about which sensor is right for you.
`,
};
