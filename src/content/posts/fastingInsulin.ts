import type { PostSource } from '@/content/writing/postsOf';

export const fastingInsulin: PostSource = {
  slug: 'fasting-insulin',
  title: 'Fasting insulin, the early sign',
  category: 'Lab Tests',
  published: '2025-05-13',
  minutes: 5,
  description: 'Insulin often rises years before glucose does.',
  text: 'Your body keeps glucose steady by making more insulin for as long as it can. A fasting glucose in the normal range may hide that effort. Measured together, the two give a picture of how well your cells listen. Sleep, muscle, fiber and less added sugar all bring insulin down.',
};
