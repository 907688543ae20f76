/*
 * Explains that the sensor measures the fluid between cells and not the blood itself, which is why
 * its line trails a finger prick by some minutes when glucose moves quickly.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const doesSteloBiosensorReadGlucoseInMyBlood: ArticleSource = {
  slug: 'does-stelo-biosensor-read-glucose-in-my-blood',
  uuid: '32f909b3-9642-441f-a085-b4cf6d764d68',
  title: 'Does Stelo measure glucose in my blood?',
  published: '2026-01-14T22:21:12.856Z',
  date: '2024-09-20 00:00',
  film: '88edb51a4ab4df5002d0043a3e2075ba62462c3ed7e6',
  text: `
Not directly. It measures the fluid between the cells under your skin.

Glucose gets there from the blood within some minutes. When it rises or falls quickly, the sensor therefore shows it a little later than a finger prick.
`,
};
