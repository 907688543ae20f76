/*
 * Keeps the article on appetite after too little sleep, from hormones to a plan for the day, in
 * one literal.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Backticks let the body hold double quotes, apostrophes and line breaks without escapes. Two
 * sequences still need care in new text: a backtick would end the string, and a dollar sign
 * followed by an opening brace would start an expression.
 */
export const sleepAndHunger: PostSource = {
  slug: 'sleep-and-hunger',
  title: 'Why you are hungry after a short night',
  category: 'Sleep & Stress',
  tags: ['Sleep', 'Appetite', 'Hormones'],
  published: '2025-02-18',
  description: 'Two hormones and a tired brain.',
  text: `
After a night of four or five hours you aren't just tired. You are hungry in a special way: for pizza, not for pears.

Two hormones are at work. The one that says "eat" goes up, the one that says "enough" goes down. And in the brain scanner, tired people react more to pictures of rich food, while the part that thinks of consequences is half asleep. On average they eat 250 to 400 calories more that day.

The reverse is true as well. In a trial from Chicago, young adults who slept little were taught to stay in bed for about an hour longer. Without any diet they ate 270 calories less a day.

If the night was bad, plan for it. Protein in the morning. A real lunch, made before you are hungry. No shopping. And bed instead of the fridge at ten.
`,
};
