import type { PostSource } from '@/content/writing/postsOf';

export const normalIsARange: PostSource = {
  slug: 'normal-is-a-range',
  title: 'Normal is a range, not a line',
  category: 'Metabolic Health',
  published: '2025-04-15',
  minutes: 4,
  description: 'How far glucose moves in people without diabetes.',
  text: 'In healthy people glucose stays between 70 and 140 mg/dL for about 95 percent of the day. Short peaks above that happen to everybody, after a birthday as well as after a bad night. Look at how often, how high and how long, and compare this month with the last one, not yourself with others.',
};
