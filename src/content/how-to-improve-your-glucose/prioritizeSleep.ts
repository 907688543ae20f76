/*
 * An article on how short nights raise hunger and weaken the answer to insulin, with habits that
 * help.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The sleep key is shared with the guide to tracking sleep without a watch, which explains how the
 * nights get in.
 */
export const prioritizeSleep: ArticleSource = {
  slug: 'prioritize-sleep',
  title: 'Put sleep first',
  published: '2023-10-30',
  screens: ['MY-DATA-SLEEP_DURATION', 'PROGRAMS-HEART-HEALTH', 'PROGRAMS-WEIGHT-CHANGE'],
  text: `
After a short night your body answers insulin less well, and you are hungrier, above all for sweets. One good night begins to mend it.

- Go to bed and get up at the same times, on weekends too.
- No coffee after lunch, and little alcohol in the evening.
- Keep the bedroom dark, quiet and cool.
- Leave two to three hours between dinner and bed.

Connect your phone's health app, and your nights stand beside your glucose.
`,
};
