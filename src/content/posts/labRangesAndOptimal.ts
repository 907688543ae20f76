/*
 * Contributes an article on where lab limits come from, taking statistical ranges, risk-based
 * limits and so-called optimal values in turn.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * One in twenty follows from the middle 95 percent. For twenty independent tests, the chance that
 * all are inside is 0.95 to the 20th power, about 36 percent, so roughly 64 percent of healthy
 * people get an arrow, which is what "most of us" rests on.
 */
export const labRangesAndOptimal: PostSource = {
  slug: 'lab-ranges-and-optimal',
  title: '"Normal" and "optimal"',
  category: 'Lab Tests',
  tags: ['Labs', 'Science', 'Risk'],
  published: '2023-07-31',
  description: 'Where do those borders come from, and who has drawn them?',
  text: `
For many tests, the lab measures a crowd of seemingly healthy people and calls the middle 95 percent normal. By that rule one healthy person in twenty is abnormal. With twenty tests, most of us will have a red arrow somewhere.

For other tests, such as HbA1c or LDL, the borders come from risk: somebody followed thousands of people and saw where disease begins to rise. Such limits mean more.

"Optimal" is a third thing. Sometimes it stands on good data, like an ApoB under 80. At other times it is the opinion of whoever sells the test. Ask: have people who reached this value lived better, or does it just look tidy?

One red arrow just outside the range, without symptoms, usually calls for patience and a repeat. Three arrows that fit together call for a conversation. Far outside, call today.
`,
};
