import type { PostSource } from '@/content/writing/postsOf';

export const apobExplained: PostSource = {
  slug: 'apob-explained',
  title: 'ApoB: counting the particles',
  category: 'Lab Tests',
  published: '2025-07-29',
  minutes: 5,
  description: 'Why the number of particles can matter more than their load.',
  text: 'Every particle that can carry cholesterol into an artery wall has one ApoB protein on it. Counting ApoB therefore counts the particles. Two people with the same LDL cholesterol can have very different counts, above all with insulin resistance. Ask your doctor which goal fits your risk.',
};
