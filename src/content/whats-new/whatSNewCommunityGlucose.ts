import type { ArticleSource } from '@/content/writing/articlesOf';

export const whatSNewCommunityGlucose: ArticleSource = {
  slug: 'what-s-new-community-glucose',
  title: 'How others respond',
  published: '2024-05-02',
  prominence: 'silent',
  text: `
The pages of a score show where your value lies among others.
`,
};
