/*
 * Tells where to see sensor orders and how long a sensor is worn.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The one-time kit is worded with an if, since it depends on whether the member can buy without a
 * subscription.
 */
export const subscriptionOptionsForStelo: ArticleSource = {
  slug: 'subscription-options-for-stelo',
  title: 'Get a sensor',
  published: '2024-09-20',
  film: 'dc8cc5e311cb1b58fb04da92effa5d0abc0a3c924bce',
  text: `
Stelo needs no prescription in the United States. Under **More**, open **Devices** to see your subscription and your orders. If you can buy sensors without a subscription, **Order a one-time kit** stands there too.

Each sensor is worn for up to 15 days.
`,
};
