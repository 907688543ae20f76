/*
 * Assembles the plant burger article as static typed content, weighing the patty against beef,
 * against beans and finally against other boxes on the shelf.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The buying rule needs both limits met: below 400 milligrams of sodium and below 4 grams of
 * saturated fat. A patty with 350 milligrams but 6 grams fails on the fat.
 */
export const plantBurgers: PostSource = {
  slug: 'plant-burgers',
  title: 'What is in a plant burger?',
  category: 'Foods',
  tags: ['Plant-based', 'Labels', 'Protein'],
  published: '2023-10-23',
  description: 'Better for the climate, in most cases. For you, it depends on the label.',
  text: `
The new patties copy beef closely: pea or soy protein, coconut or canola oil, starch as glue, and beet juice or soy heme for the color. They bring about 20 grams of protein, some fiber, no cholesterol, and often five times the salt of plain beef.

In a small Stanford trial, people who swapped meat for such products during eight weeks lowered their LDL and lost two pounds. So as a replacement for a beef burger they seem a step up. Compared with beans, lentils or tofu they are a step down.

On your glucose line the patty itself does little, at 5 to 10 grams of carbs. The white bun and the fries write the story.

Compare two boxes: choose the one with less than 400 milligrams of sodium and less than 4 grams of saturated fat. Coconut oil is the usual culprit.
`,
};
