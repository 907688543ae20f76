/*
 * Describes a Lab Tests post that is tied to one measured value through its biomarker field, a
 * field the Exercise and Nutrition posts here leave out.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The ranges meet without a gap: 99 is normal, 100 is prediabetes, 126 on two days is diabetes.
 * The last paragraph depends on them, since a 101 that drifts by five points can be 96 the next
 * morning and change its class. Edit the borders and that example together.
 */
export const fastingGlucoseMorning: PostSource = {
  slug: 'fasting-glucose-morning',
  title: 'One morning, one number: your fasting glucose',
  category: 'Lab Tests',
  tags: ['Glucose', 'Dawn', 'Prediabetes'],
  biomarker: 'Fasting glucose',
  published: '2024-01-01',
  description: 'What the test can tell you, and what it never sees.',
  text: `
In a blood test, 70 to 99 is normal, 100 to 125 is called prediabetes, and 126 or more on two days means diabetes.

The sample comes from a vein, so it need not match your sensor or your meter. Both may be ten points off. They are good at showing a trend, and neither of them makes a diagnosis.

The test has a blind side. It tells how your liver behaves at rest, and nothing about the hours after lunch. Some people have a fine 95 in the morning and go far above 180 after each meal. Others start at 105 and handle their dinner well. That is why doctors like to see HbA1c beside it.

Make sure that the test is fair. Eight hours without food, water allowed, no coffee and no run on the way. If you slept for four hours or had a cold, say so, or come back another day. And don't lose sleep over a single 101. The same person can easily differ by five points from one morning to the next.
`,
};
