/*
 * Supplies the news item that gathers one week's small changes.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The date is that of the release named in the slug, three days before publication.
 */
export const weeklyAppReleaseApril14th: ArticleSource = {
  slug: 'weekly-app-release-april-14th',
  title: 'Smaller improvements in April',
  published: '2024-04-17',
  date: '2024-04-14 12:00',
  prominence: 'silent',
  text: `
What has changed this week:

- Charts open faster.
- Logs can be found by their title.
- A meal keeps its time when you change its foods.
`,
};
