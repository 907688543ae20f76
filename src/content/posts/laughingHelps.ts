/*
 * Offers an article on laughter and health that reports small experiments, admits their limits and
 * ends with things to try.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The second paragraph's hedge matches the description, which calls the research thin;
 * strengthening the claims in the first paragraph would contradict both. The ampersand in the
 * category is a plain character, not an HTML entity, and the other posts on sleep and stress spell
 * it the same way.
 */
export const laughingHelps: PostSource = {
  slug: 'laughing-helps',
  title: 'Is laughing good for you?',
  category: 'Sleep & Stress',
  tags: ['Mood', 'Social life', 'Heart'],
  published: '2022-06-10',
  description: 'The research is thinner than the proverb, and you should do it anyway.',
  text: `
When people watch a funny film in a laboratory, their blood vessels widen, and with a sad or stressful one they narrow. The difference lasts for about an hour. In a small Japanese experiment, glucose rose less after a meal when a comedy show followed it than when a dull lecture did.

These are small studies, and nobody knows whether a year of jokes saves a heart. But laughter relaxes muscles, makes pain easier to bear, and we laugh thirty times more often in company than alone. Perhaps that is the true medicine.

You cannot order yourself to laugh. You can make it likelier. Keep a list of the clips and books that never fail. Call the friend with whom you are ridiculous. Play charades with children, who do not mind losing.

And let it count as time well spent. No watch will give you a ring for it.
`,
};
