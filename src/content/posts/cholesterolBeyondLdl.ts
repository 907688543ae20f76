import type { PostSource } from '@/content/writing/postsOf';

export const cholesterolBeyondLdl: PostSource = {
  slug: 'cholesterol-beyond-ldl',
  title: 'Cholesterol beyond LDL',
  category: 'Lab Tests',
  published: '2025-07-22',
  minutes: 6,
  description: 'ApoB and triglycerides complete the picture.',
  text: 'ApoB counts particles, triglycerides tell about sugar and alcohol. Ask for both at your next test.',
};
