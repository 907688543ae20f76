/*
 * Explains the minutes spent in spikes, as opposed to their number.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * Two spikes of 20 minutes make 40, less than a single one of 120.
 */
export const howToUseSpikeTime: ArticleSource = {
  slug: 'how-to-use-spike-time',
  title: 'Spike time',
  published: '2023-10-03',
  text: `
The minutes of the day that your glucose spent in spikes.

**What it tells**

Two short spikes can matter less than one that lasts for hours. Spike time adds them up.

**What helps**

- Fiber, protein and fat beside carbs
- Movement as soon as the line climbs
`,
};
