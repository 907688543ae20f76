/*
 * Describes what a late meal does to glucose and sleep, then offers a fallback for people who get
 * home late.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The opening scene makes the three-hour rule hard to keep: dinner at nine would mean bed at
 * midnight. That is why the third paragraph divides the food, with something solid at five and a
 * light plate at nine. Changing the hour in one place upsets the other.
 */
export const lateDinners: PostSource = {
  slug: 'late-dinners',
  title: 'What late dinners do to your night',
  category: 'Sleep & Stress',
  tags: ['Meal timing', 'Sleep', 'Evening'],
  published: '2025-09-09',
  description: 'Three hours between dinner and bed make a calmer curve.',
  text: `
You come home at nine, and the fridge is the only friend who is still awake. What now?

In the evening cells answer less to insulin. In one trial, healthy people ate the same dinner at six or at ten. After the late one their glucose rose higher, stayed up into the night, and they burned less fat.

Three hours between dinner and bed are a good aim. If life won't have it, divide. Eat the larger meal at noon, and something solid at five: cheese and an apple, or a sandwich with turkey. Then soup, eggs or a salad with protein are enough at nine.

Leave the rice for tomorrow's lunch. Walk to the mailbox and back.

Reflux, restless sleep and a high line at breakfast are signs that your last meal is too late, too large or both.
`,
};
