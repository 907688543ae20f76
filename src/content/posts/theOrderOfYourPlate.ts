import type { PostSource } from '@/content/writing/postsOf';

export const theOrderOfYourPlate: PostSource = {
  slug: 'the-order-of-your-plate',
  title: 'Does the order on your plate matter?',
  category: 'Nutrition',
  published: '2025-08-05',
  minutes: 3,
  description: 'Vegetables first, bread last: what studies have measured.',
  text: 'In several small studies the same meal raised glucose by a third less when vegetables and protein came before the starch. Fiber and protein slow the stomach, so sugar arrives bit by bit. You need no rules for it: begin with the salad, and leave the bread basket for later.',
};
