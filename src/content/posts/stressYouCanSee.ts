/*
 * Exposes the post on stress showing up in sensor data, illustrated with everyday triggers and
 * short log notes.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The ampersand in the category is a plain character in the string, not an HTML entity, and
 * stressEating and theSameBedtime spell the category the same way. Keep the spelling identical,
 * since strings that differ by one character are different values to code that compares them.
 */
export const stressYouCanSee: PostSource = {
  slug: 'stress-you-can-see',
  title: 'Stress that you can see on your line',
  category: 'Sleep & Stress',
  tags: ['Stress', 'Glucose', 'Sensors'],
  published: '2025-03-25',
  description: 'Why a hard call can look like a cookie.',
  text: `
Some of the most honest moments on a glucose line have nothing to do with food. A call from the boss. A near miss on the highway. The last five minutes of a close game.

Under stress the body frees sugar for a fight that never comes. On the graph it looks like a cookie that you didn't eat.

Log a note when that happens, with one word: "Dentist". "Mom". "Taxes". After a few weeks you'll know your own triggers, and that is worth more than a general talk about stress.

Then try an answer. A brisk walk around the block uses up what was released. Five slow breaths stop the supply. If it's the same meeting every week, have your lunch after it and not before, because food and worry add up.

Not every hill must be avoided. Weddings make them, too.
`,
};
