/*
 * Sets out the post on morning glucose, grouped under Metabolic Health.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Values are in mg/dL: a night at 95 plus a rise of 10 gives the 105 called common, while 125 is
 * the border for seeing a doctor. The insulin warning must follow that advice, because a high
 * morning after a low at three could otherwise lead someone to raise the dose.
 */
export const dawnPhenomenon: PostSource = {
  slug: 'dawn-phenomenon',
  title: 'You slept, your liver did not',
  category: 'Metabolic Health',
  tags: ['Dawn', 'Glucose', 'Sleep', 'Morning'],
  published: '2023-11-20',
  description: 'The sensor shows a climb from five o’clock on. Nobody was in the kitchen.',
  text: `
Before you wake, hormones get the body ready to run. The liver opens its store, and glucose goes up by 10 or 20 points. On the savanna this was useful. In a bedroom it only looks strange.

How high it goes depends on the evening before. A late or heavy dinner, wine and a short night make the hill steeper. So does a breakfast that never comes: as long as you fast, the liver goes on delivering. Many people see their line fall after the first eggs.

Try four evenings. One with dinner before seven. One with a walk after it. One with both. One as always. Look at the value at six in the morning, not at the highest one of the day.

A rise to 105 is common. If you regularly wake above 125, see your doctor, and bring the graph. With insulin at night, a high morning can also follow a low at three. More insulin would then be dangerous, so show the night to your team before anyone changes the dose.
`,
};
