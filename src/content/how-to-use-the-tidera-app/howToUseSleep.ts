/*
 * Explains the sleep figure and ties short nights to higher rises.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The number comes from the phone's health app, so it needs that connection.
 */
export const howToUseSleep: ArticleSource = {
  slug: 'how-to-use-sleep',
  title: 'Sleep',
  published: '2023-10-03',
  text: `
How long you slept, from your phone's health app.

**What it tells**

Most adults need seven to nine hours. After a short night the same breakfast often brings a higher rise.

**What helps**

- The same bedtime each day
- An early dinner
- Little light in the last hour
`,
};
