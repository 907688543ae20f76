/*
 * Offers an article on keeping habits alive as a single exported record, with short quoted strings
 * for the metadata and a template literal for the body.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Backticks let the body span lines and hold both quotation marks and apostrophes without escapes.
 * In exchange, a bare backtick would end the text early, and a dollar sign followed by an opening
 * brace would start an interpolation.
 */
export const whenMotivationLeaves: PostSource = {
  slug: 'when-motivation-leaves',
  title: 'When the motivation is gone',
  category: 'Habits',
  tags: ['Motivation', 'Behavior', 'Planning'],
  published: '2023-09-04',
  description: 'It always goes. Plan for the morning after.',
  text: `
Motivation is a wave. It lifts you in January and puts you down in February, a bit farther up the beach if you have used it well. So while you feel strong, do things that will work later without strength: book the class for ten weeks, buy the frozen vegetables, tell a friend that you will call for him at seven.

Then write two versions of each habit. The good-day version is 40 minutes of training. The bad-day version is ten squats in pajamas. Both count. The second one keeps the door open.

Ask yourself as well whether it was your wish. "My doctor says" lasts for about three weeks. "I want to carry my grandson up the hill" lasts for longer. Write your own sentence down where you will see it.

If you have been without drive for weeks, and in all things, it may not be about habits. Talk with someone about your mood.
`,
};
