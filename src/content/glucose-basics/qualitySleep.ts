/*
 * Supplies the article on how a short night changes glucose, followed by four habits for better
 * sleep.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The link stands after the claim about one night, not at the end, because it continues that
 * subject.
 */
export const qualitySleep: ArticleSource = {
  slug: 'quality-sleep',
  title: 'Sleep and your glucose',
  published: '2024-08-15T16:51:52.885Z',
  date: '2023-06-30 00:00',
  uuid: 'b308a5cf-13bd-447b-addb-00a843058a68',
  screens: ['MY-DATA-SLEEP_DURATION'],
  film: '3c1d4058f9fa6ec6249c9c20d38b4a48786103c08065',
  hasPoster: true,
  text: `
## One night is enough

After a single short night the body handles sugar noticeably less well. [Read more](post:sleep-and-hunger).

## Better nights

- The same times every day
- Daylight in the morning
- An early dinner
- A cool, dark room
`,
};
