/*
 * Delivers the post on why sushi raises glucose, going from the cause to ordering tips and then to
 * cautions and timing.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The advice to order one roll instead of two follows from the figures above it: about 40 grams of
 * carbs in a roll makes about 80 for the usual two, and one roll halves that. The hyphen list
 * depends on the sentence ending in a colon before it, so move them together.
 */
export const sushiAndGlucose: PostSource = {
  slug: 'sushi-and-glucose',
  title: 'Why sushi surprises people',
  category: 'Foods',
  tags: ['Carbs', 'Eating out', 'Portions', 'Fish', 'Rice'],
  published: '2024-11-25',
  description: 'Fish and seaweed, and still one of the tallest peaks of the week.',
  text: `
The rice is the reason. It is short-grained and sticky, seasoned with sugar and vinegar, and pressed tight. One roll of eight pieces can hold a cup of it, about 40 grams of carbs, and most people order two.

You can keep the evening and lose the peak:

- Begin with miso soup, edamame or a seaweed salad.
- Order sashimi, and one roll instead of two.
- Ask for a roll wrapped in cucumber. Many places make one.
- Leave out what is called crunchy, sweet or glazed.

Nigiri have less rice than rolls, but the amount changes from one chef to the next. Brown rice helps a little.

If you are pregnant or your immune system is weak, choose cooked fish or vegetables: raw fish can make you seriously ill.

Look at your line for longer than usual, too. With fatty fish and tempura the rise may come late, two or three hours after the meal, when you have stopped watching.
`,
};
