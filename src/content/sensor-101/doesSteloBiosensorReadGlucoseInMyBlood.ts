import type { ArticleSource } from '@/content/writing/articlesOf';

export const doesSteloBiosensorReadGlucoseInMyBlood: ArticleSource = {
  slug: 'does-stelo-biosensor-read-glucose-in-my-blood',
  title: 'Does Stelo measure glucose in my blood?',
  published: '2024-09-20',
  film: '88edb51a4ab4df5002d0043a3e2075ba62462c3ed7e6',
  text: `
Not directly. It measures the fluid between the cells under your skin.

Glucose gets there from the blood within some minutes. When it rises or falls quickly, the sensor therefore shows it a little later than a finger prick.
`,
};
