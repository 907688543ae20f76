/*
 * Lays out a day-by-day plan for new sensor wearers, as typed data with bold day labels inside the
 * body text.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The labels cover the two weeks of the title without gap or overlap: 1, 2 to 5, 6 and 7, 8 to 13,
 * and 14 give 1 + 4 + 2 + 6 + 1 = 14 days. Moving one border means moving its neighbor.
 */
export const yourFirstTwoWeeks: PostSource = {
  slug: 'your-first-two-weeks',
  title: 'Your first two weeks with a sensor',
  category: 'Metabolic Health',
  tags: ['Sensors', 'Beginners', 'Experiments'],
  published: '2025-06-10',
  description: 'Watch first, change later.',
  text: `
**Day 1.** The sensor settles in. Don't take its numbers seriously yet, and sleep on the other side.

**Days 2 to 5.** Eat as you always do. It's tempting to be good now, but then you would learn what a stranger's life does to your glucose. Log your meals, if only with a photo.

**Days 6 and 7.** Look for your three highest hills and your three calmest meals. Most people find one surprise in each group.

**Days 8 to 13.** Change one thing at a time. The order on the plate. Half the portion. A walk afterwards. The same meal, but earlier.

**Day 14.** Write down three sentences that begin with "For me". They'll still be true when the sensor is gone.

If a number scares you and you feel well, wait for the next hour. Then look at the whole week. It's nearly always kinder.
`,
};
