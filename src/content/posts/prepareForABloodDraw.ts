/*
 * Lays out the blood draw instructions as typed data, in the order a patient follows them from two
 * days before until after the needle.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The fasting window fixes the clock: dinner finished at eight in the evening allows a draw
 * between six and eight the next morning. Keep the exception for thyroid and diabetes medicines
 * next to the general rule.
 */
export const prepareForABloodDraw: PostSource = {
  slug: 'prepare-for-a-blood-draw',
  title: 'How to prepare for a blood draw',
  category: 'Lab Tests',
  tags: ['Labs', 'Planning', 'Fasting'],
  published: '2025-03-04',
  description: 'Fasting, water, exercise: what changes your results.',
  text: `
Two days before: no hard training, because muscles release enzymes that look like a sick liver. No alcohol. Stop biotin, which is in many hair and nail vitamins and disturbs thyroid tests.

The evening before: eat a normal dinner, not a festive one, and nothing for the next ten to twelve hours. Drink water, as much as you like. It makes veins easier to find.

In the morning: no coffee, no gum, no run to the lab. Take your medicines as usual, unless your doctor said otherwise. Thyroid tablets and diabetes medicines are the ones to ask about. Wear a short sleeve, and sit for five minutes before the needle.

If you tend to faint, say so and lie down. Nobody minds.

Bring breakfast in your bag. And note what was unusual, a cold, a bad night, so that an odd result has an explanation.
`,
};
