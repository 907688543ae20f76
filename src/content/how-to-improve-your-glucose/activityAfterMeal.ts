/*
 * Supplies the article on moving after a meal: the reason, what counts as movement, and a trial
 * that readers can run on themselves.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The text uses three kinds of links: "story:" with two parts split by a slash, "post:" with a
 * slug alone, and full web addresses. The trial keeps the lunch the same and changes the walk, so
 * that the two zones can be compared. The caution about insulin stays with the advice, because
 * activity lowers glucose as well.
 */
export const activityAfterMeal: ArticleSource = {
  slug: 'activity-after-meal',
  title: 'Move a little after you eat',
  published: '2023-10-03',
  screens: ['MY-DATA-STEPS_SUM', 'MY-DATA-EXERCISE_DURATION'],
  text: `
Muscles at work take glucose out of the blood, and they need little insulin for it. That is why a short walk after a meal often makes its rise lower and shorter.

## What counts

- **Ten minutes are enough to see a difference.** Start within half an hour of the last bite.
- A brisk walk, some stairs, the dishes or playing with the children all count.
- Long and hard training right after a large meal is not needed, and few people enjoy it.

## Try it on yourself

Eat the same lunch twice this week. Sit after it on one day, walk for ten minutes on the other. Then [compare the two zones](story:how-to-use-the-tidera-app/how-to-compare-two-zones).

If you take insulin or other medicine that lowers glucose, ask your care team how to be active safely.

Read on: [ten minutes that change your afternoon](post:walk-after-meals), [how much activity adults need](https://www.cdc.gov/physical-activity-basics/guidelines/adults.html) and [what else it does for you](https://www.cdc.gov/physical-activity-basics/benefits/index.html).
`,
};
