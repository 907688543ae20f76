/*
 * Defines the post that teaches a quick check of a food label, joining its listing data to a body
 * built around four bold-led paragraphs.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * "Four lines" appears in both the description and the body and has to match those bold leads. The
 * fiber rule in numbers: with 20 grams of carbs a bread passes at 2 grams of fiber, and with 35 it
 * needs 3.5.
 */
export const readALabel: PostSource = {
  slug: 'read-a-label',
  title: 'How to read a food label in ten seconds',
  category: 'Nutrition',
  tags: ['Labels', 'Shopping', 'Sugar'],
  published: '2025-09-03',
  description: 'Four lines tell you nearly all you need.',
  text: `
Ten seconds, four lines, from top to bottom.

**Serving size.** Is it what you would eat? If you eat double, double everything below.

**Saturated fat.** Five percent of the daily value is little, twenty is a lot. The same rule works for sodium.

**Fiber.** Look for at least one gram for every ten grams of carbs. Bread and cereal that pass this test are usually made of whole grain, whatever the front says.

**Added sugars.** Under five grams, unless it is dessert.

You may ignore the front of the package. "Natural", "multigrain" and "made with real fruit" have no strict meaning. A label can tell the truth about a pinch of oats.

And the best food in the store has no label at all. Nobody has ever had to turn a cauliflower around.
`,
};
