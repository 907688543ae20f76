/*
 * Explains the daily count of spikes and how to look for causes.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * Length plays no part in this count; the article on spike time covers that side.
 */
export const howToUseSpikes: ArticleSource = {
  slug: 'how-to-use-spikes',
  title: 'Spikes',
  published: '2023-10-03',
  text: `
How often your glucose rose high and fast on a day.

**What it tells**

Some spikes are part of life. Many of them, day after day, strain the system that keeps glucose steady.

**What helps**

- Look at what came before each spike on Today
- Change one meal at a time
- Log stress and exercise, which cause spikes too
`,
};
