/*
 * Publishes the article on how a short night changes the response to breakfast, sharing its
 * category and one tag with sleepAndHunger.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The slug is typed by hand and not derived from the export name, so renaming one leaves the other
 * as it was. It also has to differ from its close neighbor 'sleep-and-hunger' if posts are to be
 * told apart by it.
 */
export const sleepAndInsulin: PostSource = {
  slug: 'sleep-and-insulin',
  title: 'One short night and your breakfast',
  category: 'Sleep & Stress',
  tags: ['Sleep', 'Insulin', 'Spikes'],
  published: '2023-02-17',
  description: 'Same oats, same bowl, higher line. You did nothing wrong.',
  text: `
After a single night of four hours, insulin worked about a quarter less well in the healthy adults of a Dutch study. Tired bodies make more cortisol, burn more fat during the night, and leave cells less willing to take up sugar.

You can see it at home. Compare a breakfast that you often eat after seven hours of sleep with the same one after five. The second peak is often the higher one.

So on the morning after a bad night, don't test new foods and don't judge old ones. Choose the safe breakfast: eggs, yogurt, or last night's vegetables. Take the walk after lunch that you would rather skip. Keep coffee to the morning, though the afternoon will ask for it.

Then go to bed at your normal time. One good night repairs most of it. What harms is the fifth short night in a row.
`,
};
