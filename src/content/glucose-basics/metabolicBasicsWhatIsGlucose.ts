/*
 * Supplies the basic article on glucose: where it comes from, what insulin does, and how a normal
 * rise looks.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * It shares MY-DATA-GLUCOSE_AVG with whatIsNormalGlucose101, which gives the numbers that this
 * text leaves out.
 */
export const metabolicBasicsWhatIsGlucose: ArticleSource = {
  slug: 'metabolic-basics-what-is-glucose',
  title: 'What is glucose?',
  published: '2024-08-07T03:13:07.122Z',
  date: '2023-06-30 00:00',
  uuid: '70032961-18bd-44b3-b048-5c08af3f200f',
  screens: ['MY-DATA-GLUCOSE_AVG'],
  text: `
Glucose is a sugar, and the main fuel of your body and brain.

It comes from the carbs that you eat, and from your liver, which keeps a store for the night.

Insulin, a hormone, opens the cells for it. When this works well:

- glucose rises gently after a meal
- it is back within two to three hours
- you have steady energy

[Read more](post:what-your-spikes-tell).
`,
};
