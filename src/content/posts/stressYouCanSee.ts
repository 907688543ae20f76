import type { PostSource } from '@/content/writing/postsOf';

export const stressYouCanSee: PostSource = {
  slug: 'stress-you-can-see',
  title: 'Stress that you can see on your line',
  category: 'Sleep & Stress',
  published: '2025-03-25',
  minutes: 4,
  description: 'Why a hard call can look like a cookie.',
  text: 'Under stress your body frees sugar for a fight that never comes. A sensor shows it as a rise without a meal. Log a note when that happens, and after a few weeks you will know your own triggers. A walk around the block uses up what was released.',
};
