import type { ArticleSource } from '@/content/writing/articlesOf';

export const whatSNewCommunityGlucose: ArticleSource = {
  slug: 'what-s-new-community-glucose',
  title: 'How others respond',
  published: '2024-05-02',
  prominence: 'silent',
  text: `
How do other members do? The pages of a score now show **where your value lies** among theirs.

Nobody sees your own data: what you compare with are sums over many people.

Take it as a point on a map, not as a grade. The best comparison is still you, a month ago.
`,
};
