import type { PostSource } from '@/content/writing/postsOf';

export const walkAfterMeals: PostSource = {
  slug: 'walk-after-meals',
  title: 'Ten minutes that change your afternoon',
  category: 'Exercise',
  published: '2025-05-20',
  minutes: 3,
  description: 'Why a short walk after eating does so much.',
  text: 'Muscles take up glucose while they work. Ten minutes within half an hour of a meal are enough for most people to see a lower line.',
};
