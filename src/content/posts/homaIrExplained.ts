/*
 * Explains in article form how fasting glucose and insulin combine into one resistance score, and
 * names that score as its marker.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Both results use the glucose of 92: 92 times 5 is 460, and divided by 405 gives 1.1; 92 times 15
 * is 1,380, which gives 3.4. The divisor belongs to milligrams per deciliter, so converting the
 * glucose unit without changing 405 would make the formula wrong.
 */
export const homaIrExplained: PostSource = {
  slug: 'homa-ir-explained',
  title: 'HOMA-IR: two numbers, one answer',
  category: 'Lab Tests',
  tags: ['Insulin', 'Prediabetes', 'Science'],
  biomarker: 'HOMA-IR',
  published: '2023-09-15',
  description: 'Multiply, divide, and you know how hard your body works for its glucose.',
  text: `
A fasting glucose of 92 looks perfect. But does it take a little insulin to keep it there, or a lot? HOMA-IR answers that. Multiply your fasting glucose in milligrams per deciliter by your fasting insulin, and divide by 405.

With an insulin of 5 you get 1.1. With 15 it is 3.4, at the very same glucose. The second person's pancreas is working three times as hard, and no ordinary test has noticed.

Below 1 is excellent. Around 2 is where resistance usually begins, above 3 it is clear. The borders differ between labs, because insulin tests are not standardized. So use the same lab each time and look at the direction.

It does not work for people who inject insulin, and one bad night can spoil it.

The value moves within two or three months if you lift weights, sleep, and lose a few inches around the waist. Hardly any other number rewards effort so early.
`,
};
