import type { PostSource } from '@/content/writing/postsOf';

export const aShortWindDown: PostSource = {
  slug: 'a-short-wind-down',
  title: 'A wind-down in fifteen minutes',
  category: 'Sleep & Stress',
  published: '2025-05-27',
  minutes: 3,
  description: 'Small steps that tell your body the day is over.',
  text: 'Dim the lights, put the phone in another room, and write down what tomorrow needs so that you need not keep it in mind. Then breathe out longer than you breathe in for two minutes. Do it at the same hour each night. Regular sleep is linked with steadier fasting glucose.',
};
