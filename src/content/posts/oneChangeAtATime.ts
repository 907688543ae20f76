/*
 * Stores the article on changing habits singly as static content, with a two-week trial, three
 * questions and a yearly estimate building on one another.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The "around 25 tries" comes from the two-week trial: 52 weeks divided by two is 26. With
 * three-week trials it would be about 17, and the ten lasting changes would need another look too.
 */
export const oneChangeAtATime: PostSource = {
  slug: 'one-change-at-a-time',
  title: 'One change at a time',
  category: 'Habits',
  tags: ['Planning', 'Behavior', 'Beginners'],
  published: '2023-10-17',
  description: 'Seven good resolutions are a way to keep none.',
  text: `
In the first week with a sensor, many people want to change breakfast, bread, coffee, wine, bedtime and exercise at once. By the second weekend they are hungry and cross, and everything collapses together.

Choose a single thing for two weeks. It should be small, happen nearly every day, and show on your line. Breakfast is a good first one, because it comes when nobody disturbs you and is almost always the same.

After two weeks, ask three questions. Did it do anything? Was it bearable? Would I still do it in a year? With three times yes, it stays, and you take the next one. Otherwise change it, or let it go without regret.

At that pace you have around 25 tries in a year. If ten of them last, you live differently, and you never had to be a hero.

The slow way has one more advantage: you know what worked.
`,
};
