/*
 * Defines a supplement post as a constant object, going from natural sources to daily needs, trial
 * results, the groups who benefit, and an upper limit.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The amounts rise in steps that must keep their order: 600 or 800 units as the need, up to 1,000
 * in winter, and 4,000 as the line for medical supervision. The higher dose for a proven lack is
 * in the post on the test result.
 */
export const vitaminDWhoNeedsIt: PostSource = {
  slug: 'vitamin-d-who-needs-it',
  title: 'Vitamin D: who needs a supplement?',
  category: 'Nutrition',
  tags: ['Supplements', 'Bones', 'Science'],
  published: '2024-11-12',
  description: 'Many take it, and most of them notice nothing. Some really need it.',
  text: `
Your skin makes vitamin D from sunlight, though not north of Atlanta in winter, not through a window, and less with dark skin or in old age. Few foods have it: oily fish, egg yolks and fortified milk.

Adults need 600 units a day, and 800 past seventy. Large trials found that extra pills for people who already have enough prevent neither heart attacks nor cancer nor broken bones. In people with prediabetes they may slow the way to diabetes a little.

So who should take it? Those with a proven lack, those who hardly go outdoors or cover their skin, breastfed babies, and people with diseases of the gut. Others do no harm with 600 to 1,000 units in winter.

More is not better. Above 4,000 units a day, without a doctor who checks your blood, the calcium in it can rise to a dangerous level.
`,
};
