/*
 * Gives the post on eating vegetables and protein before starch, with study results, an
 * explanation, everyday uses and a medical caution.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * "A third or more" describes the height of the peak, so a peak rise of 60 would become 40 or less
 * with the same food. The stew paragraph covers the case where no order is possible. The last
 * paragraph limits the advice for people whose medicine can cause lows, because later carbs may
 * miss the dose, so it should stay with the article.
 */
export const theOrderOfYourPlate: PostSource = {
  slug: 'the-order-of-your-plate',
  title: 'Does the order on your plate matter?',
  category: 'Nutrition',
  tags: ['Spikes', 'Vegetables', 'Science'],
  published: '2025-08-05',
  description: 'Vegetables first, bread last: what studies have measured.',
  text: `
In several small studies from New York, people with prediabetes or diabetes ate the same meal in a different order. When vegetables and protein came first and bread came last, the peak of their glucose was lower by a third or more.

The reason is simple. Fiber and protein arrive in the stomach and slow the exit. Starch that comes later has to stand in line. Hormones that make you feel full have a head start, too.

You need no stopwatch and no strange manners. Begin with the salad. Eat the chicken and the beans before the potatoes. Leave the bread basket at the other end of the table for ten minutes. It works with sandwiches as well, if you eat a tomato first.

With a stew or a curry there is no order, and that's fine. Have some raw vegetables while it cooks. You'll be standing there anyway.

If you take insulin or pills that cause lows, ask your doctor first: carbs that come later may not fit the time of your dose.
`,
};
