/*
 * Gathers food that survives a journey into a travel post, with a bulleted list framed by tips for
 * planes and stops.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * No count is stated for the bullets, so items can be added without touching other fields. The one
 * that starts with a cool bag differs from the rest: its foods need cooling, and splitting it up
 * would lose that condition.
 */
export const snacksThatTravel: PostSource = {
  slug: 'snacks-that-travel',
  title: 'Snacks that travel',
  category: 'Nutrition',
  tags: ['Snacks', 'Travel', 'Planning'],
  published: '2023-01-02',
  description: 'The gas station is not the problem. Arriving there hungry is.',
  text: `
A good travel snack survives a warm car, leaves no crumbs and has protein, fiber or both. Our short list:

- Almonds or pistachios in a jar, not in the family bag.
- Roasted chickpeas or dry-roasted edamame.
- Jerky with less than 3 grams of sugar a serving.
- An apple and a small tub of peanut butter.
- Single packs of olives.
- With a cool bag: cheese, boiled eggs, carrots, hummus.

On a plane, drink water at every chance, and ask for tomato juice if you like it, though it is salty. Dry air makes thirst feel like hunger.

If you must stop, look at the cold shelf first. Nearly every shop has string cheese, yogurt, nuts and bananas. And eat outside the car if you can. Five minutes on your feet do your legs good, and your line too.
`,
};
