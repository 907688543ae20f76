import type { ArticleSource } from '@/content/writing/articlesOf';

export const newTideraLabsExpandedPanel: ArticleSource = {
  slug: '-new-tidera-labs-expanded-panel',
  title: 'More markers in your lab test',
  published: '2025-05-20',
  film: 'f07ec682ce1714d76a959f77fe12020e619b611f3a78',
  prominence: 'full-screen',
  featureFlag: 'expanded-panel-existing-users',
  text: `
The new panel looks at heart, liver, kidneys, thyroid and vitamins too. You find your results under My Data.
`,
};
