/*
 * Makes a lab post available as data, teaching the reader to weigh a result by season, by the
 * border the lab prints, and by its unit.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The units differ by a factor of 2.5, so 20 nanograms equal 50 nanomoles and the printed border
 * of 30 equals 75. The March value of 22 passes the border of 20 but fails the one of 30, which
 * shows the dispute in one number.
 */
export const vitaminDTest: PostSource = {
  slug: 'vitamin-d-test',
  title: 'Reading a vitamin D result',
  category: 'Lab Tests',
  tags: ['Vitamins', 'Bones', 'Seasons'],
  biomarker: 'Vitamin D',
  published: '2022-01-17',
  description: 'Look at the season before you look at the number.',
  text: `
The lab measures 25-hydroxyvitamin D, the form that is stored. Under 12 nanograms per milliliter bones and muscles suffer. Between 12 and 20 is little, and from 20 on most people have what they need. Some labs print 30 as the border, which makes half of the country look ill.

The same person can have 38 in September and 22 in March. A winter value tells how low you go. So compare March with March.

Do you need the test at all? Healthy adults without complaints usually do not. It is useful with brittle bones, diseases of the gut, liver or kidneys, after weight-loss surgery, and when you take medicines for seizures.

If you are low, 1,000 to 2,000 units a day bring you up by about 10 points in three months. Heavier people need more. Take it with food that has some fat, and then test once more.

Mind the units: 50 nanomoles per liter are the same as 20 nanograms.
`,
};
