import type { PostSource } from '@/content/writing/postsOf';

export const sleepAndHunger: PostSource = {
  slug: 'sleep-and-hunger',
  title: 'Why you are hungry after a short night',
  category: 'Sleep & Stress',
  published: '2025-02-18',
  minutes: 4,
  description: 'Two hormones and a tired brain.',
  text: 'After too little sleep the hormone of hunger rises and that of fullness falls. Plan a breakfast with protein for such days.',
};
