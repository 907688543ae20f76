/*
 * Builds the article on balance as a data object: a study first, then a way to train, then when to
 * seek help.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * One in five of 1,700 people is about 340 who failed the ten-second test. Two minutes of brushing
 * with a change halfway give one minute on each leg. The closing paragraph separates sudden loss
 * of balance, an emergency call, from frequent swaying, a doctor's visit before practice.
 */
export const balanceOnOneLeg: PostSource = {
  slug: 'balance-on-one-leg',
  title: 'Can you stand on one leg?',
  category: 'Exercise',
  tags: ['Balance', 'Aging', 'Tests'],
  published: '2024-08-08',
  description: 'Ten seconds say more about your health than you would guess.',
  text: `
Brazilian researchers asked 1,700 people between 51 and 75 to stand on one leg for ten seconds. One in five could not. Within the next seven years they were almost twice as likely to die as the others, even when age and illness were taken into account. The leg is not the cause, of course. Balance needs eyes, nerves, muscles and a brain that work together, and it shows early when something does not.

The good news is that it can be trained at any age. Brush your teeth on one leg, two minutes in all, and change legs halfway. Keep a hand near the sink. When that becomes easy, close your eyes for a few seconds, or stand on a folded towel.

Tai chi, which is little else than slow balance, prevents about a fifth of falls among older people.

If you suddenly cannot keep your balance or walk straight, it may be a stroke: call 911. If you often sway or feel dizzy, see your doctor before you practice.
`,
};
