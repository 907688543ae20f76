/*
 * Describes how to handle a feast while wearing a glucose sensor, as an article held in one
 * constant.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The closing Friday presumes a feast on a Thursday, which fits Thanksgiving and its stuffing,
 * gravy and pie. The last sentence is a matter of scale: at three meals a day, ninety days hold
 * 270 meals, so one of them counts for very little.
 */
export const holidaysWithASensor: PostSource = {
  slug: 'holidays-with-a-sensor',
  title: 'Holiday meals with a sensor on your arm',
  category: 'Nutrition',
  tags: ['Holidays', 'Social life', 'Spikes'],
  published: '2023-08-24',
  description: 'You may see a mountain. Look at it with interest, and pass the gravy.',
  text: `
A sensor can turn a feast into an exam. It need not. Before the day, decide what the data is for: to learn something, or to leave it alone. Both are allowed. You can even close the app until morning.

If you want to learn, choose one experiment. Begin with the vegetables. Take the stuffing or the potatoes, whichever you love more. Have pie an hour later instead of at once, or walk before it. Then see which of them made a difference.

Don't starve all day to earn the dinner. Arriving hungry makes you eat faster and more, and after a long fast the first carbs go up more steeply. A normal breakfast with eggs is the better plan.

The day after is a Friday like any other. Drink water, eat as usual, and go for a long walk. One meal does not move an average of ninety days.
`,
};
