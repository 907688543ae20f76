/*
 * Sets out a post on belly fat as static data, with the reason a tape beats a scale, the way to
 * measure, and what does and does not shrink the waist.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The folded string in the description is the same rule as half the height in the text: at 68
 * inches tall the waist should stay below 34. Because it is a ratio, it holds in centimeters too,
 * and the two wordings have to agree.
 */
export const waistOverWeight: PostSource = {
  slug: 'waist-over-weight',
  title: 'Your waist knows more than your scale',
  category: 'Metabolic Health',
  tags: ['Weight', 'Liver', 'Risk'],
  published: '2023-05-09',
  description: 'Take a string, measure your height, fold it once. Does it go around your belly?',
  text: `
Fat under the skin is mostly storage. Fat between the organs is busy: it sends fatty acids and signals of inflammation straight to the liver, which makes insulin work worse. A scale cannot tell the two apart, a tape can.

Measure at the height of your navel, after breathing out, without pulling in. Your waist should be less than half of your height. The rule works for men and women, short and tall, and for people of Asian descent, who get ill at a lower weight.

Belly fat is the first to go when you move more, even if the scale stands still. In trials, some months of brisk walking took an inch off people who had not lost a pound.

Sit-ups train the muscle beneath and leave the fat alone. Sleep, less alcohol and fewer sweet drinks do more. Measure once a month, on the same day. More often you only measure dinner.
`,
};
