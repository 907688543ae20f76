/*
 * Represents the dessert post as static data, from slug to closing paragraph.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Timing holds the argument together: the same chocolate does less right after dinner, while
 * protein and fiber are still at work, than alone two hours later. The suggested portions
 * therefore belong to the meal and are not meant as a late snack, which the last paragraph treats
 * separately.
 */
export const cravingsAfterDinner: PostSource = {
  slug: 'cravings-after-dinner',
  title: 'Sweet after dinner',
  category: 'Nutrition',
  tags: ['Appetite', 'Sugar', 'Habits'],
  published: '2022-03-28',
  description: 'The wish is old and normal. You can answer it without the freezer.',
  text: `
A full stomach still has room for dessert, and there is a reason: appetite is made for variety. After a savory meal you are tired of savory, not of food. Scientists call it sensory-specific satiety, and every pastry chef knows it without the name.

So a small sweet end is not weakness. Make it small on purpose. Two squares of dark chocolate. Frozen raspberries with a spoon of cream. Baked apple slices with cinnamon. Served on a plate, at the table, it is a course and not a raid.

Eat it right after the meal. The protein and fiber below it are still at work, and the same chocolate does less to your line than it would two hours later, alone, in front of a film.

If the craving comes every night at ten, look at the dinner, and at your bedtime. Tired people look for sugar.
`,
};
