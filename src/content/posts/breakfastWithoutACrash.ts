/*
 * Presents five filling breakfasts as an article constant, framed by why some breakfasts leave you
 * hungry and how to compare two mornings.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The count of five appears in the description and again above the list, so both must match the
 * five hyphen lines. Each suggestion is meant to fit the shared rule of at least 15 grams of
 * protein, which a new one should meet too. The closing note on insulin belongs to the advice on
 * fewer carbs.
 */
export const breakfastWithoutACrash: PostSource = {
  slug: 'breakfast-without-a-crash',
  title: 'Breakfast without a crash',
  category: 'Nutrition',
  tags: ['Breakfast', 'Protein', 'Spikes'],
  published: '2025-11-18',
  description: 'Five breakfasts that carry you to lunch.',
  text: `
Hungry again at ten? Then breakfast was probably bread, cereal or something from a bakery. It goes up quickly, comes down quickly, and leaves you looking for the next one.

These five hold until lunch:

- Three eggs with whatever vegetable is left from yesterday.
- Plain Greek yogurt with walnuts and frozen berries.
- Chia pudding with a scoop of protein powder, stirred together the evening before.
- Cottage cheese with tomato, pepper and a slice of rye.
- Last night's dinner. Nobody said that breakfast must be sweet.

They have one thing in common: at least 15 grams of protein, and carbs that come with fiber. If you don't want to part with your toast, keep it and put an egg on top. Compare the two mornings on your line. Few meals are as easy to test, since nothing has happened yet.

With insulin or pills that cause lows, ask your doctor first: the same dose can be too much for fewer carbs.
`,
};
