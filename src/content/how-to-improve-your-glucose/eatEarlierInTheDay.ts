/*
 * Supplies the article on eating earlier, with small steps to begin and a way to check the result.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The example keeps the bowl of pasta the same and moves the hour from six to ten in the evening,
 * so the difference comes from the time. The result is checked by waking glucose after a week, not
 * after one dinner.
 */
export const eatEarlierInTheDay: ArticleSource = {
  slug: 'eat-earlier-in-the-day',
  title: 'Eat earlier in the day',
  published: '2023-10-03',
  screens: ['MY-DATA-SPIKE_COUNT'],
  text: `
Most people handle carbs better in the morning and at noon than late at night. The same bowl of pasta can bring a higher and longer rise at ten in the evening than at six.

## How to begin

- Move dinner half an hour earlier, and leave two to three hours before bed.
- Let lunch be the largest meal when you can.
- Hungry later on? Choose something small with protein, such as plain yogurt or a boiled egg.

Look at your waking glucose after a week of earlier dinners. For many people it is lower.

Read on: [what late dinners do to your night](post:late-dinners), and how [the body's clock](https://www.nigms.nih.gov/education/fact-sheets/Pages/circadian-rhythms.aspx) sets the pace.
`,
};
