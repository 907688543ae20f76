/*
 * Collects the article on how men's health changes after fifty into one exported record.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * One percent a year adds up slowly: from fifty to sixty it comes to about ten percent, which is
 * the slope of the description. Against that, "a few years' worth" of recovery means a few
 * percent. Two passages ask for medical tests, and the one about thirst is urgent, on the same
 * day.
 */
export const hormonesInMenOverFifty: PostSource = {
  slug: 'hormones-in-men-over-fifty',
  title: 'Men after fifty: what changes',
  category: 'Hormones',
  tags: ['Men', 'Aging', 'Energy'],
  published: '2022-12-15',
  description: 'There is no male menopause. There is a slope.',
  text: `
Testosterone falls by about one percent a year. Many men never notice. Others are tired, sleep badly, lose interest in sex and gain weight around the middle, and look for a single cause.

Usually there are several. Sleep apnea, alcohol, some painkillers, stress, a large waist and diabetes all lower the hormone further. Treat them, and it often recovers by a few years' worth.

Trouble with erections deserves special attention. The arteries there are narrower than those of the heart, so they clog first. It can come two to five years before a heart attack. See it as a message, and have your blood pressure, cholesterol and HbA1c checked. It is worth the awkward minute.

Getting up at night is more often the prostate than the hormone. With great thirst or lost weight it can be diabetes: have your glucose tested the same day.

Two habits carry this decade: lifting something heavy, and having somebody whom you tell when you are not well.
`,
};
