/*
 * Delivers the article on filling smoothies, which sets a recipe against a shop version before it
 * turns to portion size.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Lines of the body start at the left margin on purpose: in a template literal any indent becomes
 * part of the text, and four spaces would make a Markdown code block. Indenting the paragraphs to
 * match the properties would therefore change the content.
 */
export const smoothiesThatFill: PostSource = {
  slug: 'smoothies-that-fill',
  title: 'A smoothie that keeps you full',
  category: 'Nutrition',
  tags: ['Breakfast', 'Drinks', 'Protein'],
  published: '2024-06-17',
  description: 'Most are fruit juice with a good reputation. One formula changes that.',
  text: `
Start with a cup of something unsweetened: milk, soy drink or kefir. Add 20 grams of protein, such as a cup of Greek yogurt or a scoop of powder. Then a large handful of spinach, half a cup of frozen berries and a spoon of chia or nut butter. Blend, and wait five minutes so that the chia swells.

Compare the version from a shop: banana, mango, apple juice and honey. It can have 60 grams of sugar and hardly any protein.

Blending fruit is less of a sin than many think. Seeds that are ground up, as in raspberries, release fiber, and in small studies glucose rose no more than after whole fruit. The real risk is amount: you can drink three fruits in a minute.

So use a small glass, and a spoon if it is thick enough. What you must chew or scoop, you notice.
`,
};
