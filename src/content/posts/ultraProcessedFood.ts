/*
 * Carries a nutrition post as a constant object that separates ordinary processing from the
 * ultra-processed kind, backs this with one trial, and closes with a single small change.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The trial figures fit together: 500 extra calories over 14 days make 7,000, and a gain of two
 * pounds against a loss of two leaves a gap of four between the diets. Edit them as a set.
 */
export const ultraProcessedFood: PostSource = {
  slug: 'ultra-processed-food',
  title: 'What does "ultra-processed" mean?',
  category: 'Nutrition',
  tags: ['Labels', 'Science', 'Appetite'],
  published: '2022-07-18',
  description: 'Freezing is processing, too. The word means something else.',
  text: `
Peas in a bag, canned tomatoes, cheese and bread from a bakery are all processed, and all fine. Ultra-processed foods are put together from parts that no kitchen has: protein isolates, modified starch, emulsifiers, flavors. They are soft, quick to eat and hard to stop eating.

The best evidence comes from a clinic in Maryland. Twenty adults lived there for four weeks. For two weeks they got ultra-processed meals, for two weeks simple ones, with the same sugar, fat, fiber and salt on offer. On the first diet they ate 500 calories more each day and gained two pounds. On the other they lost two.

You need not clear the pantry. Look at what you eat most often, perhaps a cereal, a bread and a snack, and find a plainer version of one of them this month. A list of ingredients that you could cook with is a good sign.
`,
};
