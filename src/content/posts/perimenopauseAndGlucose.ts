/*
 * Declares the article on glucose during perimenopause as a constant object, opening with a
 * reader's puzzle and answering it with hormones, sleep and habits.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The three months of logging matter because the text says estrogen swings rather than simply
 * falls, so a few days could mislead. The category matches the other metabolic posts letter for
 * letter, including the capital H.
 */
export const perimenopauseAndGlucose: PostSource = {
  slug: 'perimenopause-and-glucose',
  title: 'Glucose in perimenopause',
  category: 'Metabolic Health',
  tags: ['Menopause', "Women's health", 'Spikes'],
  published: '2025-07-08',
  description: 'Why the same breakfast suddenly acts differently.',
  text: `
You have had the same breakfast for ten years, and suddenly it draws a mountain. You are 46. It isn't the oats.

Estrogen helps cells to answer insulin. In the years before the last period it doesn't just fall, it swings, and your line swings with it. Nights with hot flushes add to it, since a bad night makes any meal count for more.

So don't look for the one food that did it. Look for patterns over three months. Log your periods, however odd they are, your sleep and your flushes.

What helps most is not less food but other things: strength training, protein at each meal, dinner an hour earlier, and little wine. If sleep or flushes are the worst of it, ask about hormone therapy. A calm night is the best thing that can happen to your glucose.
`,
};
