/*
 * Holds the seed post as plain data; its import is type-only, so it disappears on compilation and
 * loads nothing at run time.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Eight grams of fiber are called half a day's intake, so the text reckons with about 16 grams
 * eaten, not with a recommended amount. Both closing warnings, on dry chia and on medicines, rely
 * on the swelling gel from the first paragraph.
 */
export const chiaAndFlax: PostSource = {
  slug: 'chia-and-flax',
  title: 'Chia and flax: small seeds, big water',
  category: 'Foods',
  tags: ['Fiber', 'Omega-3', 'Breakfast', 'Flaxseed'],
  published: '2023-09-20',
  description: 'They swell to ten times their size, and that is exactly their use.',
  text: `
Stir a spoon of chia into water and wait ten minutes. The gel that forms in the glass forms in your stomach too, where it slows the sugar of whatever you ate with it. Two tablespoons bring eight grams of fiber, half of what most Americans get in a day.

Flaxseed works the same way, with one condition: whole seeds pass through you unopened. Buy them ground or grind a week's worth, and keep them in the freezer, because their oil turns bitter. Ground flax has lowered blood pressure and LDL cholesterol in trials, at about two to four tablespoons a day.

Add both slowly and drink with them. Never swallow dry chia by the spoon: it can swell in the throat. If you take medicines, keep an hour or two between them and your pudding, since the gel can hold back pills as well as sugar.
`,
};
