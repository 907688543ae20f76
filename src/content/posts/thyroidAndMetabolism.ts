import type { PostSource } from '@/content/writing/postsOf';

export const thyroidAndMetabolism: PostSource = {
  slug: 'thyroid-and-metabolism',
  title: 'Your thyroid sets the pace',
  category: 'Lab Tests',
  published: '2025-01-28',
  minutes: 5,
  description: 'What TSH tells, and what it does not.',
  text: "TSH is the brain's call to the thyroid. A high value means that it calls loudly because too little hormone comes back, and everything runs slower: digestion, warmth, mood. One odd value is no diagnosis. It is repeated, and read beside free T4 and how you feel.",
};
