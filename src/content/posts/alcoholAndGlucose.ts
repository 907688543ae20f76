/*
 * Exports the article on how drinks move glucose, first up or down depending on the drink, then
 * down overnight.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The hill at eight and the valley at two are six hours apart, which illustrates the delayed drop.
 * The warning for people on insulin or a sulfonylurea reaches further, up to a day, so the example
 * must not be read as the limit.
 */
export const alcoholAndGlucose: PostSource = {
  slug: 'alcohol-and-glucose',
  title: 'What a glass of wine does to your line',
  category: 'Nutrition',
  tags: ['Alcohol', 'Drinks', 'Lows', 'Wine', 'Beer'],
  published: '2025-06-03',
  description: 'Why glucose can fall in the night after drinks.',
  text: `
While your liver breaks down alcohol, it releases less sugar. With dry wine or spirits the line may therefore drop, sometimes hours later, while you sleep. Beer, sweet wine and mixed drinks raise it first. A margarita can bring as much sugar as a can of soda.

So one evening can show both: a hill at eight and a valley at two.

Eat something with protein beside the glass, not after it. Have water between two drinks. Log them, even if only with a word, or next week you will puzzle over a strange night.

People who take insulin or a sulfonylurea can get a dangerous low up to a day later, and friends may take it for drunkenness. Talk with your doctor before, never drink on an empty stomach, and tell someone at the table.
`,
};
