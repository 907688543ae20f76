/*
 * Compares two kinds of potato in a post object, first by nutrients, then by cooking method, and
 * last by portion.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The description rests on the second paragraph, which ranks by preparation. For white potato the
 * order runs from fast to slow: mashed or baked, then boiled, then cold with vinegar. For sweet
 * potato, boiled is calmer than baked. Changing the ranking means checking the description as
 * well.
 */
export const sweetPotatoOrWhite: PostSource = {
  slug: 'sweet-potato-or-white',
  title: 'Sweet potato or white potato?',
  category: 'Foods',
  tags: ['Carbs', 'Vegetables', 'Cooking'],
  published: '2024-04-08',
  description: 'The color matters less than the pot.',
  text: `
Sweet potatoes have the better name, and they earn part of it: one medium root gives more vitamin A than you need in a day, and about four grams of fiber. White potatoes answer with more potassium and, eaten with the skin, nearly as much fiber.

For glucose, the kitchen decides more than the field. A boiled sweet potato is among the calmer starches. Baked for an hour, the same root turns part of its starch into malt sugar and acts much faster. A white potato is quick when mashed or baked, slower when boiled, and slower still as a cold salad with vinegar.

So choose the one you like and treat it as the starch of the meal, not as one of the vegetables. A piece the size of your fist, skin on, with protein and something green beside it, is a portion that most people's lines forgive.
`,
};
