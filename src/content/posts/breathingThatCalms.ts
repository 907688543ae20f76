/*
 * Publishes the article on the double-breath sigh under a named export, going from what a sigh is
 * to how to do one deliberately.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The order of the steps is the technique: a breath through the nose, a short second one before
 * any air leaves, then a slow way out. The description's count of two in and one out mirrors this.
 * One to three sighs suit a single moment, while the study used five minutes a day.
 */
export const breathingThatCalms: PostSource = {
  slug: 'breathing-that-calms',
  title: 'The sigh that calms',
  category: 'Sleep & Stress',
  tags: ['Breathing', 'Stress', 'Heart rate'],
  published: '2023-11-02',
  description: 'Two breaths in, one out. It takes ten seconds and nobody sees it.',
  text: `
You sigh about twelve times an hour and never notice. It is not sadness. A sigh is a double breath that opens the tiny air sacs in your lungs which have folded shut.

You can do it on purpose. Breathe in through your nose. Before you breathe out, take a second, short sip of air on top. Then let it all go through your mouth, as slowly as you like. One to three of these fit into the moment before you answer, in a parked car, or in front of a door.

In a Stanford study, people who sighed like this for five minutes a day felt better after a month than those who had meditated for as long. It was a small study, but few things are as cheap to repeat.

The long way out does the work, since the heart slows down whenever you breathe out. If you get dizzy, you are breathing too deeply. Make it smaller, not faster.
`,
};
