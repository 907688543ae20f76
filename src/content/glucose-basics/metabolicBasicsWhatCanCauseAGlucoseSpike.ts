/*
 * Supplies the article that lists causes of a spike beyond food and sends readers to their own log
 * for the rest.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * published is a plain day here, while other articles give a full time in UTC, so whatever reads
 * the field has to take both forms.
 */
export const metabolicBasicsWhatCanCauseAGlucoseSpike: ArticleSource = {
  slug: 'metabolic-basics-what-can-cause-a-glucose-spike',
  title: 'What can cause a glucose spike?',
  published: '2023-10-30',
  screens: ['MY-DATA-SPIKE_COUNT', 'PROGRAMS-GLUCOSE-HEALTH'],
  film: 'cc955c28c8128b82ad2ff46144bbd4435836db72993d',
  text: `
- **Food**: sweets, drinks, white bread, rice, and large portions of any carbs
- **Stress**: the liver releases glucose for a fight that never comes
- **Hard exercise**: the same, and it passes quickly
- **A short night**: your body answers insulin less well the next day
- **Illness and some medicines**, such as cortisone

Log what happened around a spike, and you will find your own causes. [Read more](post:what-your-spikes-tell).
`,
};
