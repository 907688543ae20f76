/*
 * Embeds the prediabetes article in a typed constant, using trial results to support modest goals
 * and then describing the coaching behind them.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The percentages are reductions against placebo: for 100 cases there, 31 percent fewer leaves 69
 * with the pill, and 58 percent fewer leaves 42 with new habits. The weight goal is worked out
 * too, as 7 percent of 200 pounds is 14.
 */
export const prediabetesReversal: PostSource = {
  slug: 'prediabetes-reversal',
  title: 'From prediabetes back to normal',
  category: 'Metabolic Health',
  tags: ['Prediabetes', 'Weight', 'Exercise'],
  published: '2023-04-24',
  description: 'One in three adults has it, and many can lose it again.',
  text: `
In a large American trial, people with prediabetes had one of three things: a placebo, metformin, or help with food and exercise. After three years, diabetes had become 31 percent rarer with the pill and 58 percent rarer with the new habits. Among those over sixty it was 71 percent.

And the goals were modest. Lose seven percent of your weight, which is 14 pounds for someone of 200. Move briskly for 150 minutes a week. Most people reached one of the two.

Nobody did it alone. They met a coach 16 times in the first half year and wrote down what they ate. The program still exists, is offered all over the country, and many insurers pay for it.

Coming back to normal even once counts: in the years after, those people had diabetes only half as often, even if their glucose rose again for a while. So every good season leaves something behind.
`,
};
