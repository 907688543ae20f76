/*
 * Contains a Nutrition post as a single object, with the body sorted into fats to keep, to use
 * sparingly and to drop.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The three foods named in the description return in the second paragraph, so removing one there
 * breaks the promise. Straight double quotes can stand unescaped in the body because backticks
 * delimit it; a backtick would end the string.
 */
export const fatsWorthKeeping: PostSource = {
  slug: 'fats-worth-keeping',
  title: 'Fats worth keeping in your kitchen',
  category: 'Nutrition',
  tags: ['Fat', 'Heart', 'Cooking'],
  published: '2025-03-18',
  description: 'Olive oil, nuts, fish: why they earn their place.',
  text: `
For thirty years we were told to fear fat, and ate sugar in its place. The advice has become simpler: mind the kind.

Keep close at hand what is liquid at room temperature or comes from the sea. Olive oil for the pan and the salad. Walnuts and almonds in a jar. Canned sardines for lazy evenings. Avocados, when they are cheap. In place of butter and fatty meat, these lower LDL cholesterol.

Butter and cheese need not leave. Let them be a taste and not the base: a shaving on vegetables, a knob at the end.

What should go are trans fats, now banned from most food but still at home in old fryers, and the tub that says "low fat" and means "more starch".

A little fat also slows a meal. That is why bread with olive oil makes a smaller hill than bread alone.
`,
};
