/*
 * Supplies the news item on the lab test with more markers.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * Second in the news list, at position 20, though its date is later than that of the item before
 * it: positions follow the list alone.
 */
export const newTideraLabsExpandedPanel: ArticleSource = {
  slug: '-new-tidera-labs-expanded-panel',
  title: 'More markers in your lab test',
  published: '2025-07-04',
  date: '2025-05-20 00:00',
  film: 'f07ec682ce1714d76a959f77fe12020e619b611f3a78',
  hasPoster: true,
  prominence: 'full-screen',
  featureFlag: 'expanded-panel-existing-users',
  text: `
The new panel looks at your **heart, liver, kidneys, thyroid and vitamins** too.

- One blood draw for all of them
- Each marker explained, with the range of the lab
- What to do next, if something is out of range

You find your results under My Data.
`,
};
