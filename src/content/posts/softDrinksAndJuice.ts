/*
 * Brings together the case against sugary drinks and a gradual way out of them, as a single record
 * ready to import.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Five tags stand here where posts such as soupFirst have three, so a display of tags cannot count
 * on a fixed number. The plan starts from four cans a day: three in week one, and in week two
 * still three, with one of them mixed with sparkling water.
 */
export const softDrinksAndJuice: PostSource = {
  slug: 'soft-drinks-and-juice',
  title: 'The easiest thing to change',
  category: 'Nutrition',
  tags: ['Drinks', 'Sugar', 'Liver', 'Soda', 'Juice'],
  published: '2024-05-24',
  description: 'If you do only one thing this year, change what you drink.',
  text: `
Sugar in a glass is the fastest there is. Nothing has to be chewed or digested, and the body hardly counts it: people who drink 150 calories before a meal eat nearly as much as without them. One or two sweet drinks a day raise the risk of type 2 diabetes by about a quarter.

Juice has vitamins, and nearly the same sugar as soda. A small glass, four ounces, is a fair portion for those who love it. Sports drinks are for hours of sport.

Don't stop overnight if you are at four cans. Week one: three. Week two: mix one of them with sparkling water. Replace the caffeine with tea or coffee, or you'll have a headache and blame the water.

Then find your drink. Iced green tea with mint, water with frozen berries, a splash of bitters in soda. It should be cold, standing there, and in a glass that you like. Half of a habit is the glass.
`,
};
