import type { PostSource } from '@/content/writing/postsOf';

export const prepareForABloodDraw: PostSource = {
  slug: 'prepare-for-a-blood-draw',
  title: 'How to prepare for a blood draw',
  category: 'Lab Tests',
  published: '2025-03-04',
  minutes: 3,
  description: 'Fasting, water, exercise: what changes your results.',
  text: 'Fast for ten to twelve hours, but drink water: it makes veins easier to find. Skip hard exercise the day before, since it raises liver and muscle markers. Take your medicine as usual unless your doctor says otherwise, and tell the lab about supplements, above all biotin.',
};
