import type { PostSource } from '@/content/writing/postsOf';

export const fiveMinutesOfCalm: PostSource = {
  slug: 'five-minutes-of-calm',
  title: 'Five minutes of calm',
  category: 'Sleep & Stress',
  published: '2025-08-05',
  minutes: 2,
  description: 'A breathing exercise that lowers stress, and often your glucose.',
  text: 'Breathe in for four seconds and out for six. Go on for five minutes. Try it before meals and after hard talks.',
};
