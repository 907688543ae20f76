import type { PostSource } from '@/content/writing/postsOf';

export const fiberWithoutTheBloat: PostSource = {
  slug: 'fiber-without-the-bloat',
  title: 'More fiber without the bloat',
  category: 'Nutrition',
  published: '2025-10-07',
  minutes: 4,
  description: 'Go slowly, drink enough, and mix your sources.',
  text: 'Most of us eat half the fiber we need. Add five grams a day for a week, then five more, so that your gut can follow. Drink a glass of water with each meal. Beans, oats, berries, chia and vegetables each feed other bacteria, so variety helps more than one big bowl of bran. Fiber slows digestion, and your glucose rises later and less.',
};
