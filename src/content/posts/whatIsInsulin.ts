/*
 * Exports an explainer on insulin as one typed constant. Nothing is computed here: the object is
 * complete once the module has loaded, and whoever imports it reads its fields.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The body follows the two halves of the description: opening cells first, storing and burning
 * second. The later paragraph on cells that hear badly builds on both jobs, so it has to stay
 * behind them.
 */
export const whatIsInsulin: PostSource = {
  slug: 'what-is-insulin',
  title: 'Insulin, the key and the clerk',
  category: 'Metabolic Health',
  tags: ['Insulin', 'Science', 'Basics'],
  published: '2024-06-10',
  description: 'It opens doors for sugar. It also decides what is stored and what is burned.',
  text: `
After a meal, glucose rises, and the pancreas releases insulin within minutes. It travels to muscle and fat and opens them, so that sugar can move in. That is the part that everyone knows.

The second job is quieter. Insulin tells the liver to stop making sugar, tells fat cells to hold on to their fat, and gives muscles permission to build. It is the signal of plenty. When it falls at night, the stores open again.

Trouble comes when cells hear it badly. The pancreas then shouts, with more and more insulin, and glucose may look normal for ten years. When it can't shout any louder, the sugar rises.

You can make the message clearer: with muscles that are used, with sleep, with a smaller waist, and with meals that ask for less at a time.

Insulin itself is no enemy. Before it was first injected, in January 1922, children with type 1 diabetes did not survive.
`,
};
