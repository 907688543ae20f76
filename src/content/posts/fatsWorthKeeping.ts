import type { PostSource } from '@/content/writing/postsOf';

export const fatsWorthKeeping: PostSource = {
  slug: 'fats-worth-keeping',
  title: 'Fats worth keeping in your kitchen',
  category: 'Nutrition',
  published: '2025-03-18',
  minutes: 4,
  description: 'Olive oil, nuts, fish: why they earn their place.',
  text: 'Unsaturated fats lower LDL cholesterol when they take the place of saturated ones. Cook with olive oil, put walnuts on your salad and plan fish twice a week. Butter and cheese need not vanish, but let them be a taste and not the base. Fat also slows a meal, which is why a little of it smooths your glucose.',
};
