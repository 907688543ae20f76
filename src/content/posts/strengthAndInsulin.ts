import type { PostSource } from '@/content/writing/postsOf';

export const strengthAndInsulin: PostSource = {
  slug: 'strength-and-insulin',
  title: 'Why muscle is good for your glucose',
  category: 'Exercise',
  published: '2025-04-08',
  minutes: 5,
  description: 'Strength training gives glucose a place to go.',
  text: 'Muscle is the largest store for glucose. Two sessions a week with your own weight, bands or dumbbells make cells answer insulin better.',
};
