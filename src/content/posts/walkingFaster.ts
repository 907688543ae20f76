/*
 * Builds a walking post as a constant, using step rate as the measure of effort and then giving an
 * interval pattern and music as ways to reach it.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Counting 17 steps in ten seconds gives 102 a minute, just past the border of 100. The interval
 * plan adds up as well: five rounds of three plus three minutes are 30, and four days make 120
 * minutes a week, half of them fast.
 */
export const walkingFaster: PostSource = {
  slug: 'walking-faster',
  title: 'Does it matter how fast you walk?',
  category: 'Exercise',
  tags: ['Walking', 'Heart', 'Fitness', 'Walking pace'],
  published: '2024-01-11',
  description: 'A hundred steps a minute is a good pace to know.',
  text: `
Count your steps for ten seconds and multiply by six. From about 100 a minute on, a walk is moderate exercise for most adults, the kind that guidelines ask for 150 minutes of each week. At 130 you are nearly running.

People who walk briskly live longer than those who stroll, even when they cover the same distance. Some of that is because healthy people are fast. But pace also trains the heart in a way that slow steps do not.

You can mix the two. Japanese researchers let older adults alternate three minutes fast with three minutes slow, five times in a row, on four days a week. After five months their legs were stronger and their blood pressure lower than in those who walked steadily.

Take music with the right beat. Songs with 110 to 120 beats a minute pull your feet along, and you need not count at all.
`,
};
