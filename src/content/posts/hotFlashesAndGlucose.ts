/*
 * Contains the article on triggers and treatments for hot flashes, stored as text with its listing
 * fields.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * "Three quarters" refers to the number of flashes and not to the share of women helped: someone
 * with eight a day would be left with about two. The glucose link rests on one small old study, so
 * the wording stays cautious and asks readers to log their own.
 */
export const hotFlashesAndGlucose: PostSource = {
  slug: 'hot-flashes-and-glucose',
  title: 'Hot flashes: what sets them off?',
  category: 'Hormones',
  tags: ['Menopause', 'Sleep', 'Glucose'],
  published: '2024-05-14',
  description: 'Keep a log for a week. The culprit is often on the table.',
  text: `
When estrogen falls, the brain's thermostat becomes touchy. A change of half a degree is enough, and it opens all the windows: skin red, heart fast, shirt wet. Three of four women know it, on average for over seven years.

Common triggers are wine, spicy food, hot drinks, stress and a warm bedroom. Some women notice flashes when their glucose drops fast, and in one small old study fewer came when it was kept up. If you have a sensor, mark each flash and look.

What helps? Hormone therapy stops about three quarters of them. If you can't or don't want to take it, there are newer medicines that calm the thermostat directly, and older ones such as low doses of some antidepressants. A special kind of talking therapy makes them bother you less. Black cohosh did no better than placebo in good trials.

Layers, a fan and a cold pack under the pillow cost little.
`,
};
