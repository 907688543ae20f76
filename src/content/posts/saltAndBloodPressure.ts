/*
 * Presents the article on hidden sodium, a record whose text first names the sources, then the
 * limit, and last the substitutes.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The gap in numbers: 3,400 milligrams eaten less the 2,300 allowed leaves 1,100 to cut, close to
 * the thousand for which sevenWaysToLowerBloodPressure gives 5 to 6 points. The warning about
 * kidney disease and certain pills belongs to the potassium salt tip, so the two should move
 * together.
 */
export const saltAndBloodPressure: PostSource = {
  slug: 'salt-and-blood-pressure',
  title: 'Where your salt comes from',
  category: 'Nutrition',
  tags: ['Salt', 'Blood pressure', 'Labels', 'Sodium'],
  published: '2024-02-12',
  description: 'Not from the shaker. Seven tenths of it are in the food when you buy it.',
  text: `
The shaker adds a tenth or so. The rest comes with bread, cold cuts, pizza, soup, cheese and restaurant meals. Bread is not even very salty. There is just a lot of it.

Adults should stay below 2,300 milligrams of sodium a day, which is one teaspoon of salt. Americans average 3,400. Eating less lowers blood pressure within weeks, more so in people who are older or whose pressure is high already.

Taste follows habit. Cut slowly, and after about a month the old soup seems too salty. Lemon, vinegar, garlic and toasted spices bridge the time. Salt with potassium in place of part of the sodium has prevented strokes in a large Chinese trial. It is dangerous, however, for people with kidney disease and for those who take certain blood pressure pills, so check with your doctor or pharmacist before you switch.
`,
};
