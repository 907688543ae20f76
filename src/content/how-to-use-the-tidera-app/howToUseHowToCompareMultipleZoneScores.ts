/*
 * Shows how to find past meals by food or score and put their lines on one chart.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * Sorting from best to worst puts the highest scores first, which leads to the closing advice on
 * what to repeat and what to change. The guide to two meals starts from Today instead.
 */
export const howToUseHowToCompareMultipleZoneScores: ArticleSource = {
  slug: 'how-to-use-how-to-compare-multiple-zone-scores',
  title: 'Find your best meals',
  published: '2023-10-30',
  screens: ['ZONE-REVIEW'],
  film: 'fd316692a4250373d4feae7e49b83c26dc4089cf8b30',
  hasPoster: true,
  text: `
1. Open **My Data** and press **Search All Logs**.
2. Press the funnel. Look for a food under **Keyword**, or sort by **Meal score, best to worst**, and press **Apply**.
3. Press the two arrows beside the search and tick the meals that you want to compare.
4. Press **Compare** to see their lines on one chart.

The meals with the highest scores are worth repeating. Those with the lowest are worth a small change.
`,
};
