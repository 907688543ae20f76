import type { PostSource } from '@/content/writing/postsOf';

export const yourFirstTwoWeeks: PostSource = {
  slug: 'your-first-two-weeks',
  title: 'Your first two weeks with a sensor',
  category: 'Metabolic Health',
  published: '2025-06-10',
  minutes: 4,
  description: 'Watch first, change later.',
  text: 'Spend the first days eating as you always do. You will find one or two meals that raise your line more than you thought, and some feared foods that hardly move it. Then change one thing at a time: an order, a portion, a walk. Small tests teach more than strict rules.',
};
