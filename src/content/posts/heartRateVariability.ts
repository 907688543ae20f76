/*
 * Offers the article on reading heart rate variability as a personal trend, in the form of one
 * typed constant.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The sample beats differ by 70 and then 30 milliseconds, although their mean of about 1,007 is
 * close to sixty beats a minute. Drops are given as a fraction because baselines vary: a fifth
 * takes 25 to 20, but 90 to 72.
 */
export const heartRateVariability: PostSource = {
  slug: 'heart-rate-variability',
  title: 'What HRV can tell you',
  category: 'Sleep & Stress',
  tags: ['Heart rate', 'Recovery', 'Wearables'],
  published: '2022-05-09',
  description: 'A healthy heart does not tick like a clock.',
  text: `
Between two beats lie not 1,000 milliseconds each time, but 970, then 1,040, then 1,010. This variation shows how well the calming branch of your nerves is at work. It rises with fitness and good sleep, and it falls with age, alcohol, infection, worry and hard training.

Do not compare yours with anyone else's. One person lives well at 25 and another at 90. Look at your own average over a month, measured at night, and at the days that fall out of line. A drop of a fifth after a party needs no explanation. A drop without any reason, for three days, may be the start of a cold.

Use it as advice, not as an order. If the number is low and you feel great, go for your run and take it a little easier. If the number is high and you feel awful, believe yourself.

With an uneven heartbeat such as atrial fibrillation, the figure means nothing.
`,
};
