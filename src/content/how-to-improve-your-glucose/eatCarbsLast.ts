/*
 * Supplies the article on the order of a meal, with vegetables first and starch at the end.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The steps are a numbered list because their order is the advice itself. Bold marks foods here;
 * guides.test.ts, which reads bold words in numbered lists as control names, loads other content
 * and does not check these. The caution about insulin belongs to the method, since later carbs may
 * not fit the time of a dose.
 */
export const eatCarbsLast: ArticleSource = {
  slug: 'eat-carbs-last',
  title: 'Eat your carbs last',
  published: '2023-10-03',
  screens: ['MY-DATA-SPIKE_COUNT', 'MY-DATA-TOTAL_CARBS'],
  text: `
The order of a meal matters. In studies, people who ate vegetables and protein first, and bread or rice at the end, had a lower rise than with the same food the other way round.

1. Start with **vegetables** or a salad.
2. Go on with **protein and fat**: fish, meat, eggs, tofu, cheese.
3. Finish with **starch and sweets**.

You need not eat in strict courses. Leaving the bread basket until the main dish comes is a good start.

Do you take insulin before meals? Ask your care team first: carbs that come later may not fit the time of your dose.

Read on: [does the order on your plate matter?](post:the-order-of-your-plate), [breakfast without a crash](post:breakfast-without-a-crash) and [what your spikes tell](post:what-your-spikes-tell). There is also more on [carbohydrates](https://nutritionsource.hsph.harvard.edu/carbohydrates/) and on [how a healthy plate is built](https://nutritionsource.hsph.harvard.edu/healthy-eating-plate/).
`,
};
