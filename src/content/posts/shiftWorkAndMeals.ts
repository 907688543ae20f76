import type { PostSource } from '@/content/writing/postsOf';

export const shiftWorkAndMeals: PostSource = {
  slug: 'shift-work-and-meals',
  title: 'Eating well on a night shift',
  category: 'Sleep & Stress',
  published: '2025-02-04',
  minutes: 5,
  description: 'When to eat while everybody else sleeps.',
  text: 'Digestion keeps its own clock and rests at night. Eat your main meal before the shift, a light one with protein around midnight, and little after three. Keep breakfast small before you sleep. A dark, cool room and the same hours on working days help your line as much as your mood.',
};
