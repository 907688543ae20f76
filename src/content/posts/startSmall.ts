/*
 * Closes the idea of tiny habits into one post object, exported under a name that mirrors its
 * slug.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The import is type-only and vanishes from the emitted JavaScript, so loading this post does not
 * load postsOf at run time. The annotation still has the compiler compare the fields with
 * PostSource, though it cannot notice a misspelled word inside a free string.
 */
export const startSmall: PostSource = {
  slug: 'start-small',
  title: 'Start small: how habits stay',
  category: 'Metabolic Health',
  tags: ['Habits', 'Behavior', 'Beginners'],
  published: '2025-01-07',
  description: 'The best plan is one that you still follow in March.',
  text: `
In January everyone is strong. What counts is a rainy Tuesday in March.

So plan for the Tuesday. Choose one habit and make it so small that it's almost funny: one vegetable at lunch, a walk to the corner, a glass of water before coffee. Tie it to something that you do every day anyway.

Small isn't the goal. It is the door. On good days you will walk farther than the corner, and on bad ones you will still have gone out, and remain somebody who walks.

Give it two weeks before you add the next. If you forget it often, it isn't your character. The reminder is in the wrong place, or the step is still too big. Cut it in half.

Write down the date on which you began. In a year you will want to know.
`,
};
