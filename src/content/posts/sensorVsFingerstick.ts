/*
 * Explains in one article object why two glucose readings differ, first by time lag and then by
 * measuring tolerance.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The example holds by its own figures: 112 is 12 percent above 100, inside the 15 percent allowed
 * to a meter. The closing line gives the finger stick the last word for symptoms and doubtful
 * insulin doses, so edits to the tolerances must not weaken that order.
 */
export const sensorVsFingerstick: PostSource = {
  slug: 'sensor-vs-fingerstick',
  title: 'Why the sensor and the finger disagree',
  category: 'Metabolic Health',
  tags: ['Sensors', 'Accuracy', 'Glucose'],
  published: '2022-08-15',
  description: 'Both can be right. They look at different places and at different times.',
  text: `
A finger stick measures blood. A sensor sits in the fluid between your cells, where sugar arrives five to ten minutes later. When your glucose is steady, the two agree well. When it climbs after lunch, the sensor is still reading the past.

Add to that the tolerances. Good sensors are off by 8 to 10 percent on average, and good meters may be off by 15. So 100 and 112 are the same number, told by two witnesses.

If you compare, do it when the arrow is level, wash your hands first, and take two drops. Fruit on your finger has produced many a terrible reading.

The first 24 hours are the least exact. So are cold skin, pressure while you sleep, and the last day. If a sensor is always 20 points off, ask for a new one.

With symptoms of a low, or before you dose insulin in doubt, the finger decides.
`,
};
