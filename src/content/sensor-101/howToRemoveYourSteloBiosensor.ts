/*
 * Describes how to peel off a used sensor, loosen one that sticks and dispose of it, then advises
 * another place for the next one; the list is numbered because the steps follow one another.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const howToRemoveYourSteloBiosensor: ArticleSource = {
  slug: 'how-to-remove-your-stelo-biosensor',
  uuid: '4d43f558-3264-4786-ac56-502ba310a382',
  title: 'How do I remove a sensor?',
  published: '2026-01-14T22:18:13.719Z',
  date: '2023-06-30 00:00',
  film: 'dd0d9958d0f1a133c7fdb2c26ee84cacb6f2886be877',
  hasPoster: true,
  prominence: 'full-screen',
  text: `
1. Lift an edge of the patch and peel it off slowly, like a plaster.
2. If it sticks, warm water or some oil loosens it.
3. Throw it away as your local rules ask for electronic waste.

Choose another place for the next sensor, so that your skin can rest.
`,
};
