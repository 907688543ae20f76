/*
 * Sets out the article on measuring blood pressure at home: posture first, then the schedule, then
 * the readings that call for action.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Two morning and two evening readings make 4 a day; a week without its first day leaves 6 days,
 * so the average covers 24 readings. The limits for pregnancy and the six weeks after it are
 * lower: 165 over 112 is an emergency there, though it stays below the general 180 over 120.
 */
export const bloodPressureAtHome: PostSource = {
  slug: 'blood-pressure-at-home',
  title: 'Measure your blood pressure like a professional',
  category: 'Heart Health',
  tags: ['Blood pressure', 'Home tests', 'Heart'],
  published: '2021-10-28',
  description: 'Most readings are too high, and the arm is to blame.',
  text: `
Sit for five minutes with your back supported, both feet on the floor and your legs not crossed. Rest your arm on a table so that the cuff is at the height of your heart. Put the cuff on bare skin. Say nothing. Talking adds ten points, a full bladder as many, and a cuff that is too small even more.

Measure twice in the morning before coffee and pills, and twice in the evening, a minute apart. Do it for a week, leave out the first day, and take the average of the rest. At home, 130 over 80 is the border.

A single high value means that something happened. An average means something about you.

Buy a device for the upper arm, not for the wrist, from the list at validatebp.org. If you read 180 over 120 or more, rest for five minutes and repeat. With chest pain, short breath, weakness, trouble speaking or seeing, call an ambulance at once. If it stays that high without any of them, call your doctor the same day. In pregnancy and for six weeks after it, 140 over 90 is a reason to call, and 160 over 110 an emergency.
`,
};
