/*
 * Makes the case for leafy greens and then shows how to hide them in cooked dishes, closing with a
 * caution about one medicine.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Three cups shrinking to half a cup is a sixfold loss of volume, which is why a handful
 * disappears into a sauce. The warfarin paragraph asks for a steady amount, not for less; cutting
 * it would leave the advice to eat more without its limit.
 */
export const leafyGreensMadeEasy: PostSource = {
  slug: 'leafy-greens-made-easy',
  title: 'Greens for people who forget the salad',
  category: 'Foods',
  tags: ['Vegetables', 'Fiber', 'Habits', 'Spinach', 'Kale'],
  published: '2024-09-16',
  description: 'A bag of spinach weighs nothing and fits into almost anything.',
  text: `
In one study of older adults, those who ate about a serving of leafy greens a day had the memory of people eleven years younger. That is a link and no proof, but greens also bring folate, vitamin K, magnesium and nitrates, which help to keep blood pressure down. Few foods ask so little in return.

The trouble is the bag that turns to slime behind the milk. So do not wait for a salad. Throw a handful into soup, eggs, pasta sauce or lentils in the last minute. Three cups shrink to half a cup, and you taste the sauce. Frozen spinach is as good and never wilts.

If you take warfarin, do not stop eating greens, but keep the amount steady from week to week, and tell the clinic before you change it. Vitamin K and that medicine pull in opposite directions.
`,
};
