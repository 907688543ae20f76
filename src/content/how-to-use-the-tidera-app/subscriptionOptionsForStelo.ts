import type { ArticleSource } from '@/content/writing/articlesOf';

export const subscriptionOptionsForStelo: ArticleSource = {
  slug: 'subscription-options-for-stelo',
  title: 'Get a sensor',
  published: '2024-09-20',
  film: 'dc8cc5e311cb1b58fb04da92effa5d0abc0a3c924bce',
  text: `
Stelo needs no prescription in the United States. You can order it in the app under **More**, **Devices**.

Each sensor is worn for up to 15 days.
`,
};
