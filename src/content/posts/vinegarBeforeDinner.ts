/*
 * Stores a food post as one object: a modest effect, a way to use it on a salad, and the readers
 * who should leave it alone or ask first.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The fifth applies to the rise, not to the whole reading: a meal that would lift glucose by 50
 * points lifts it by about 40. Written as a fifth of the level, the claim would be far larger.
 */
export const vinegarBeforeDinner: PostSource = {
  slug: 'vinegar-before-dinner',
  title: 'Vinegar before dinner',
  category: 'Foods',
  tags: ['Spikes', 'Cooking', 'Science'],
  published: '2024-02-02',
  description: 'An old trick with a small, honest effect.',
  text: `
Acetic acid slows the emptying of the stomach and seems to help muscles take up sugar. In small trials, one or two tablespoons of vinegar with a starchy meal lowered the rise in glucose by roughly a fifth. Apple cider vinegar is the famous one, but any kind works, because all of them contain the same acid.

You need not drink it. Acid is hard on tooth enamel and on the throat, and straight shots have burned people. Put it where it belongs: on a salad that you eat first. A tablespoon of vinegar, two of olive oil, mustard and salt are enough for two plates.

Leave the experiment alone if you have reflux or a slow stomach, and ask before you start if you take insulin or water pills. Gummies with "ACV" on the label have too little acid to do anything, and sugar on top.
`,
};
