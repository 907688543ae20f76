/*
 * Gives the site a Sleep & Stress post on winter tiredness, rising from daylight to lamps, food
 * and finally treatment.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The light levels build on each other: an office at 500 lux, a cloudy sky above 5,000, a lamp at
 * 10,000, which is twenty times the office. The lamp figure holds only at arm's length, so keep
 * the distance with it. The crisis line closes the body and should survive any shortening.
 */
export const grayDays: PostSource = {
  slug: 'gray-days',
  title: 'When winter makes you tired',
  category: 'Sleep & Stress',
  tags: ['Winter', 'Light', 'Mood', 'Seasonal depression'],
  published: '2023-04-12',
  description: 'Less light means a slower clock. You can add light.',
  text: `
North of Chicago, December has nine hours of day, and most of us spend them under lamps. An office has about 500 lux, an overcast sky more than ten times as much. So the first remedy is free: half an hour outdoors before noon, under any clouds.

If you get up in the dark, a daylight lamp helps. It should give 10,000 lux at the distance of your arm, and you sit beside it for 20 to 30 minutes at breakfast without staring into it. Ask first if you have an eye disease or bipolar disorder.

Many people crave bread and sweets in these months and move less, and their glucose shows both. Plan for it with stews, beans and roots, and with a sport that has a roof.

A sadness that comes back every winter, with long sleep and no joy in anything, has a name and is treatable. Light works in weeks, and so does therapy. If you ever think of ending your life, call or text 988, day or night.
`,
};
