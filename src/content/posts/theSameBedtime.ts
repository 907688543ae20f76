/*
 * Keeps the post on regular sleep, which argues from a large study and then gives rules for
 * mornings, breakfast and irregular lives.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The two tolerances differ. On normal days the time to get up may shift by half an hour, so 7:00
 * allows 6:30 to 7:30; after a late party the limit is one hour, 8:00, with a nap to cover the
 * rest. The morning comes first because evening sleepiness follows from it.
 */
export const theSameBedtime: PostSource = {
  slug: 'the-same-bedtime',
  title: 'Why regular beats long',
  category: 'Sleep & Stress',
  tags: ['Sleep', 'Rhythm', 'Habits'],
  published: '2023-11-15',
  description: 'A night of seven hours at the same time each day may be worth more than eight at random.',
  text: `
Scientists gave 60,000 Britons a wrist sensor for a week and followed them for six years. How regular people's sleep was predicted their risk of dying better than how long they slept. Your organs follow clocks, and the clocks follow light, food and bedtime. If you shift all three every weekend, your body flies to Denver and back without leaving the house.

Fix the morning first. Get up at the same time on all seven days, give or take half an hour. Sleepiness in the evening then comes by itself. After a late party, sleep in for one hour at most and take a nap at two.

Eat breakfast at a steady time, too. The liver and the pancreas set their clocks by it.

Parents, nurses and drummers cannot have all of this. Keep whatever you can, and be proud of the one thing that stays.
`,
};
