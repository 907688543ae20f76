import type { PostSource } from '@/content/writing/postsOf';

export const inflammationTest: PostSource = {
  slug: 'inflammation-test',
  title: 'hs-CRP: the fire you do not feel',
  category: 'Lab Tests',
  published: '2025-12-02',
  minutes: 4,
  description: 'A simple test for lasting inflammation.',
  text: 'Below 1 mg/L is low, above 3 high. A cold raises it too, so test again when you are well.',
};
