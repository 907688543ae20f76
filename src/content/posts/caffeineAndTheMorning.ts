import type { PostSource } from '@/content/writing/postsOf';

export const caffeineAndTheMorning: PostSource = {
  slug: 'caffeine-and-the-morning',
  title: 'Coffee before or after breakfast?',
  category: 'Sleep & Stress',
  published: '2025-08-26',
  minutes: 3,
  description: 'After a short night the order can matter.',
  text: 'A strong black coffee before breakfast raised the glucose response by half in one study of people who had slept badly. Eat first, then enjoy your cup, and see whether your line changes. Stop caffeine eight hours before bed: it halves only every five to six hours.',
};
