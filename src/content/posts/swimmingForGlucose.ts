/*
 * Defines the post on swimming with a glucose sensor, covering the benefits, the signal, the
 * adhesive and the safety of long sessions.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The description announces two things about the gap, and the second paragraph answers with both:
 * radio waves hardly pass through water, and most sensors store readings to send later. Keep the
 * two facts together. The depth and time limits are given as a range because they depend on the
 * sensor's manual.
 */
export const swimmingForGlucose: PostSource = {
  slug: 'swimming-for-glucose',
  title: 'Swim with a sensor',
  category: 'Exercise',
  tags: ['Swimming', 'Sensors', 'Joints'],
  published: '2024-10-11',
  description: 'Yes, it stays on. There are two things to know about the gap in your line.',
  text: `
Swimming uses nearly every muscle, spares the joints and cools you while you work. Regular laps lower blood pressure in older adults. If laps bore you, walk through chest-deep water with big arms. It is harder than it looks.

Your sensor is made for water up to the depth and the time in its manual, from three feet for half an hour to eight feet for a day. But radio waves hardly travel through water, so your phone hears nothing until you climb out. Most sensors store the readings and send them later.

Glue is the weak point. Put the sensor on at least a day before, on dry skin without lotion, and cover it with a patch if the edges lift. Dab it afterwards instead of rubbing.

Long sessions can lower glucose for hours. If you use insulin, tell the lifeguard, and keep sugar at the edge of the pool, not in the locker.
`,
};
