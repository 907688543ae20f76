import type { PostSource } from '@/content/writing/postsOf';

export const readALabel: PostSource = {
  slug: 'read-a-label',
  title: 'How to read a food label in ten seconds',
  category: 'Nutrition',
  published: '2025-09-03',
  minutes: 3,
  description: 'Four lines tell you nearly all you need.',
  text: 'Look at the serving size, added sugars, fiber and saturated fat. More than one gram of fiber for every ten grams of carbs is a good sign.',
};
