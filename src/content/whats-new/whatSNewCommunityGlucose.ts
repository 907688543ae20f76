/*
 * Supplies the news item on the typical spread of values shown beside a score.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * Sixteenth in the list, at position 160. Its date falls back to midnight of the publication day.
 */
export const whatSNewCommunityGlucose: ArticleSource = {
  slug: 'what-s-new-community-glucose',
  title: 'How others respond',
  published: '2024-05-02',
  prominence: 'silent',
  text: `
How do others do? The pages that explain a score now show **a typical picture** of how values are spread.

It is a drawing, the same for everyone. Your own values are not in it, and nobody sees them.

Take it as a map, not as a grade. The best comparison is still you, a month ago.
`,
};
