/*
 * Describes four macros in a line each and tells where their sums appear.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * It has no feature flag, unlike the overview page on tracking macros.
 */
export const macroTracking: ArticleSource = {
  slug: 'macro-tracking',
  title: 'Macros: what they are',
  published: '2024-02-21',
  film: 'a39cda19458d2b0eace4648b011430b76cd7dc18f4c9',
  text: `
- **Carbs** raise glucose most.
- **Protein** builds and keeps muscle.
- **Fat** gives lasting energy.
- **Fiber** slows the rest down.

Every meal that you log adds to the day's sums on Today. My Data shows how they develop, and protein and fiber can be habit loops.
`,
};
