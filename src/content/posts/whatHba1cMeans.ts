import type { PostSource } from '@/content/writing/postsOf';

export const whatHba1cMeans: PostSource = {
  slug: 'what-hba1c-means',
  title: 'What HbA1c means',
  category: 'Lab Tests',
  published: '2025-10-14',
  minutes: 4,
  description: 'Three months of glucose in one number.',
  text: 'HbA1c tells how much sugar sticks to your red blood cells. Below 5.7 percent is normal, from 6.5 percent on it points to diabetes.',
};
