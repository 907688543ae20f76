/*
 * Collects the advice on broccoli and related vegetables into one exported article object, with
 * the chemistry explaining the cooking steps.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Chopping has to come before heat because cutting starts the sulforaphane and cooking destroys
 * the enzyme that makes it. Half an hour of waiting plus 20 minutes of roasting is about 50
 * minutes in all. Mustard powder is the way round the wait, added once the dish is finished.
 */
export const broccoliAndItsCousins: PostSource = {
  slug: 'broccoli-and-its-cousins',
  title: 'Broccoli and its cousins',
  category: 'Foods',
  tags: ['Vegetables', 'Fiber', 'Cooking', 'Cauliflower', 'Cabbage'],
  published: '2022-11-29',
  description: 'Roast them, and chop them before you do.',
  text: `
Broccoli, cauliflower, cabbage, kale and Brussels sprouts are one family. What makes them smell like a school kitchen when overcooked is sulfur, and the same sulfur compounds are why scientists keep studying them. One, sulforaphane, switches on the body's own cleaning enzymes and has lowered fasting glucose a little in some people with diabetes.

It forms only when the plant is cut, and the enzyme that makes it dies in the heat. So chop, go and set the table, and cook half an hour later. If you are in a hurry, a pinch of mustard powder on the finished dish brings the enzyme back.

To win over doubters, roast instead of boiling: 425 °F, oil, salt, one layer, 20 minutes, until the edges are nearly black. Finish with lemon. A cup has 6 grams of carbs, so this is one food of which you can have a mountain.
`,
};
