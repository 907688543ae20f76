/*
 * Offers a travel post as a typed object, with advice on light that depends on the direction of
 * the flight, followed by meals, melatonin and the sensor's clock.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The rule in the description is a day for each hour, so six zones mean about six days. The light
 * advice has an exception past eight zones, which must stay behind the east and west rules because
 * it overrides their timing.
 */
export const travelAcrossTimeZones: PostSource = {
  slug: 'travel-across-time-zones',
  title: 'Jet lag and your glucose',
  category: 'Sleep & Stress',
  tags: ['Travel', 'Rhythm', 'Sleep'],
  published: '2023-02-23',
  description: 'Your watch changes in a second. Your liver takes a day for each hour.',
  text: `
After a long flight, your brain, stomach and pancreas live in different cities. Meals arrive when the body expects sleep, and your line is higher and rougher for some days.

Light is the strongest medicine. If you flew east, seek morning light and avoid it late in the evening. If you flew west, stay outdoors until sunset. After a flight over more than eight zones, begin with the middle of the day, because early light can push you the wrong way.

Eat by local time from the first breakfast on. Keep the first dinners small, with protein and vegetables. Half a milligram to three milligrams of melatonin at the new bedtime helps some travelers for a few nights.

A sensor keeps counting in your phone's time zone, so a day may look short or double in the app. Anyone on insulin should plan the doses with their team before the trip, not over Greenland.
`,
};
