/*
 * Supplies a one-paragraph article that defines net carbs by a worked sum.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The example has to add up when it is edited: 20 grams of carbs less 8 of fiber leave 12.
 */
export const whatAreNetCarbsAndWhyYouShouldCare: ArticleSource = {
  slug: 'what-are-net-carbs-and-why-you-should-care',
  title: 'What are net carbs?',
  published: '2025-09-01T17:15:56.910Z',
  date: '2025-09-01 00:00',
  uuid: '947e309d-5df7-44f6-b66e-5c97b5ab2280',
  screens: ['MY-DATA-TOTAL_CARBS'],
  prominence: 'full-screen',
  text: `
Carbs less fiber. Fiber is a carb too, but you do not digest it, so it does not raise glucose. 20 grams of carbs with 8 grams of fiber are 12 grams of net carbs. [Read more](post:read-a-label).
`,
};
