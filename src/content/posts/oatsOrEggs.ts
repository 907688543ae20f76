import type { PostSource } from '@/content/writing/postsOf';

export const oatsOrEggs: PostSource = {
  slug: 'oats-or-eggs',
  title: 'Oats or eggs? We compared two breakfasts',
  category: 'Nutrition',
  published: '2025-04-29',
  minutes: 4,
  description: 'The same calories, two very different mornings.',
  text: 'Instant oats with honey and banana send many people above 160 mg/dL within the hour. Eggs with spinach on a slice of whole rye barely move the line. Steel-cut oats with nuts and yogurt land in between. Bodies differ, so log both on quiet mornings and compare your own zones.',
};
