/*
 * Defines the article on finding one's own need for sleep, with category, tags and body in one
 * place.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Leaving out the first three days matters, because catching up on sleep would push the average
 * too high. The later plan adds a quarter of an hour each week, so four weeks give one hour a
 * night, and that makes seven hours over a week.
 */
export const howMuchSleep: PostSource = {
  slug: 'how-much-sleep',
  title: 'How much sleep do you need?',
  category: 'Sleep & Stress',
  tags: ['Sleep', 'Health', 'Aging'],
  published: '2023-11-08',
  description: 'Seven to nine hours, and there is a simple way to find your own number.',
  text: `
Hardly anyone does well on five, though many believe they do. In experiments, people who slept six hours a night for two weeks did as badly in tests of attention as after a whole night without sleep. They said that they felt only slightly tired.

On your next holiday, go to bed when you are sleepy and set no alarm. Ignore the first three days, in which you pay back debts. The average of the rest is your need.

Does your body run on less for no reason, or on more than nine hours without feeling fresh? Both are worth a talk with your doctor.

If the number is out of reach on workdays, move it by a quarter of an hour a week, at the evening end. Nobody notices fifteen minutes of television. After a month you have gained an hour, and a week has seven of them.
`,
};
