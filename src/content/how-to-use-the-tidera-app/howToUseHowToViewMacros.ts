/*
 * Tells where macros appear for a day and for longer spans.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * Carries the same feature flag as the macro overview that links to it; keep the two strings
 * equal.
 */
export const howToUseHowToViewMacros: ArticleSource = {
  slug: 'how-to-use-how-to-view-macros',
  title: 'See your macros',
  published: '2024-02-21',
  film: '54e531b7fae1270be06f0696bd3b99c8994f34b2bf74',
  hasPoster: true,
  featureFlag: 'mobile_macros_logging_release_20240220',
  text: `
1. On Today, swipe the top card to **Daily Macronutrients**.
2. Press **See all meals** for the day's foods.
3. Open **My Data** for weeks and months.

[Tell us what you think of it](short:feedback).
`,
};
