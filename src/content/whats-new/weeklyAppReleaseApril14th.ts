import type { ArticleSource } from '@/content/writing/articlesOf';

export const weeklyAppReleaseApril14th: ArticleSource = {
  slug: 'weekly-app-release-april-14th',
  title: 'Smaller improvements in April',
  published: '2024-04-14',
  prominence: 'silent',
  text: `
Charts open faster, and logs can be found by their title.
`,
};
