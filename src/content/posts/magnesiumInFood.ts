/*
 * Lists food sources of magnesium with amounts, after the daily need and before the limits for
 * pills.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The four portions with figures add up to 150 + 80 + 78 + 60 = 368 milligrams, inside the daily
 * range of 310 to 420, so they show that food can cover it. The ceiling of 350 applies to pills
 * alone; dropping those words would make it clash with the sum.
 */
export const magnesiumInFood: PostSource = {
  slug: 'magnesium-in-food',
  title: 'Magnesium from your plate',
  category: 'Nutrition',
  tags: ['Minerals', 'Sleep', 'Supplements'],
  published: '2024-04-01',
  description: 'Half of us get too little. A handful of pumpkin seeds repairs much of that.',
  text: `
Magnesium takes part in hundreds of reactions, among them those by which insulin brings sugar into cells. People who eat more of it develop type 2 diabetes less often. You need 310 to 420 milligrams a day, depending on age and sex.

The best sources happen to be good foods anyway. An ounce of pumpkin seeds has 150 milligrams, an ounce of almonds 80, half a cup of cooked spinach 78 and half a cup of black beans 60. Dark chocolate adds its share, which is a pleasant thing to know.

Pills are popular for sleep and cramps, though the proof is thin. Magnesium citrate and oxide loosen the bowels, and glycinate is milder. Keep to 350 milligrams from pills, and leave them out if your kidneys are weak. They also block some antibiotics and thyroid tablets, so take those hours apart.
`,
};
