import type { ArticleSource } from '@/content/writing/articlesOf';

export const howToUseHowToCompareMultipleZoneScores: ArticleSource = {
  slug: 'how-to-use-how-to-compare-multiple-zone-scores',
  title: 'Find your best meals',
  published: '2023-10-30',
  screens: ['ZONE-REVIEW'],
  film: 'fd316692a4250373d4feae7e49b83c26dc4089cf8b30',
  hasPoster: true,
  text: `
1. Open **My Data** and search for your meal scores.
2. Filter by score, time of day or food.
3. Choose several meals to see their lines on one chart.

The meals with the highest scores are worth repeating. Those with the lowest are worth a small change.
`,
};
