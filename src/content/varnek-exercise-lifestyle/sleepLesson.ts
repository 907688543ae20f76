/*
 * Holds the lesson on sleep: seven to nine hours as the aim, and a higher rise after breakfast
 * when the night was short.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const sleepLesson: ArticleSource = {
  slug: 'varnek-sleep',
  uuid: '62f51ea3-f3f8-4b28-821b-bd0b1d695b23',
  title: 'Sleep',
  published: '2024-08-07T13:44:22.190Z',
  date: '2024-05-02 12:00',
  film: 'fbff818e37abdf350a170684f6f8bd20ae6a89105fff',
  text: `
Seven to nine hours are the cheapest medicine for your metabolism. After a short night the same breakfast rises higher.
`,
};
