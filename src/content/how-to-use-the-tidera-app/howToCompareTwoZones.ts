/*
 * Steps for laying the glucose lines of two meals over each other, beginning from a meal's score.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * For more than two meals there is a separate guide that starts in My Data; both carry the
 * ZONE-REVIEW key.
 */
export const howToCompareTwoZones: ArticleSource = {
  slug: 'how-to-compare-two-zones',
  title: 'Compare two meals',
  published: '2023-10-30',
  screens: ['ZONE-REVIEW'],
  film: 'de2b3241eb7eb305feace6348f38cce4a720ad71d32f',
  hasPoster: true,
  text: `
Did the walk help? Was it the bread? Put two meals side by side.

1. Open a meal on Today and press its score.
2. Press the three dots, then **Compare glucose response**.
3. Press the plus, pick the other meal, and press **Compare**.

Both lines start at the same point, so that you see which rose higher, which came down sooner and how the scores differ.
`,
};
