/*
 * Builds a Nutrition post around a sample day, written as a hyphen list with the meal names in
 * double asterisks.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The four meals must add up to the title: 10 + 10 + 5 + 5 = 30 grams, so a change to one portion
 * needs a change elsewhere. The weekly step also leads there: from 12 grams, adding 5 a week gives
 * 17, 22, 27 and then 32.
 */
export const fiberThirtyADay: PostSource = {
  slug: 'fiber-thirty-a-day',
  title: 'Thirty grams of fiber: what it looks like',
  category: 'Nutrition',
  tags: ['Fiber', 'Meals', 'Gut'],
  published: '2024-03-05',
  description: 'Most people get half of that. One ordinary day closes the gap.',
  text: `
Numbers mean little until they lie on a plate. Here is a day that reaches the goal without a single supplement:

- **Breakfast.** Oats, a spoon of ground flax and half a cup of raspberries: 10 grams.
- **Lunch.** Lentil soup and a slice of whole-grain bread: 10 grams.
- **Snack.** A pear with its skin: 5 grams.
- **Dinner.** Salmon with a large portion of roasted broccoli: 5 grams.

Every step up helps. When researchers pooled almost 250 studies for the World Health Organization, people who ate 25 to 29 grams a day were 15 to 30 percent less likely to die early than those who ate the least.

If you are at 12 grams now, add 5 a week and drink more than usual. Powders can help for a while, but they bring one kind of fiber, and a garden of bacteria likes variety.
`,
};
