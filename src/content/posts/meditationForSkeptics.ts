/*
 * Teaches a minimal breathing exercise to doubters, with modest promises and an alternative for
 * those who feel worse.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Wandering off is treated as part of the exercise, not as failure: three minutes are 180 seconds,
 * so with a thought about every four seconds there are up to 45 chances to return. The final
 * paragraph offers walking instead, because sitting still can harm some readers; keep it with the
 * instructions.
 */
export const meditationForSkeptics: PostSource = {
  slug: 'meditation-for-skeptics',
  title: 'Meditation for skeptics',
  category: 'Sleep & Stress',
  tags: ['Meditation', 'Stress', 'Beginners'],
  published: '2022-12-28',
  description: 'No incense, no empty mind. You only have to notice that you have left.',
  text: `
Sit on a chair. Feel the air at your nose. After about four seconds you will be thinking of something else. When you notice, go back to the nose. That was it. Noticing is the exercise, like lifting is for an arm, so a restless mind gets more repetitions.

What can you expect? Somewhat less anxiety, and slightly lower blood pressure. In one trial, an eight-week course helped people with anxiety disorders as much as a common medicine did. It doesn't cure everything, and it isn't magic.

Begin with three minutes after brushing your teeth. Hang it on a habit, not on a mood. An app can help in the first weeks, and then silence is cheaper.

A few people feel worse, above all after trauma. If sitting still makes you panic, open your eyes, stand up, and walk slowly instead. Feeling your feet on the ground is the same exercise.
`,
};
