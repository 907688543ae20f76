/*
 * Records the post on Mediterranean eating as a pattern, with trial evidence, regional examples
 * and a small first step.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The trial result is a relative one, measured against people advised to eat less fat: 30 events
 * in that group would become a little over 20. Keep the comparison group in the sentence, or the
 * number loses its meaning. The American dishes support the title, since they show the pattern
 * away from the sea.
 */
export const theMediterraneanPlate: PostSource = {
  slug: 'the-mediterranean-plate',
  title: 'Mediterranean food without the sea',
  category: 'Nutrition',
  tags: ['Heart', 'Meals', 'Fat'],
  published: '2023-10-30',
  description: 'It is a way of shopping more than a list of recipes.',
  text: `
The diet with the best record of all needs no olives from Crete. Its pattern is simple: vegetables at every meal, beans several times a week, fish twice, nuts daily, olive oil as the main fat, whole grains, fruit for dessert, a little cheese and yogurt, and red meat now and then. In a Spanish trial with over 7,000 people at risk, it prevented close to a third of heart attacks and strokes compared with advice to eat less fat.

You can cook it anywhere. In Minnesota it may be trout with kale and barley, in Texas black beans with peppers and avocado.

Start with the smallest change that touches every day. Put the olive oil beside the stove and the butter into the door of the fridge. Then plan one bean dinner a week. Two months later you will have a different kitchen, and no memory of a diet.
`,
};
