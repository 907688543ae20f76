/*
 * Keeps the dancing post in a constant whose shape the compiler checks.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Three songs are counted as ten minutes, a little over three minutes each, so the fourth one at
 * the end brings it to about thirteen. The dementia finding comes from a single study, and the
 * sentence that says so limits the claim; keep them side by side.
 */
export const danceCounts: PostSource = {
  slug: 'dance-counts',
  title: 'Dancing counts',
  category: 'Exercise',
  tags: ['Fun', 'Social life', 'Cardio'],
  published: '2024-04-29',
  description: 'It trains heart, balance and memory, and nobody has ever called it a chore.',
  text: `
A social dance is exercise of moderate intensity, and a fast salsa is more than that. For older people it has an extra use: stepping backward and turning train balance, and falls are what takes independence away from many. In one study that followed seniors in the Bronx for years, dancing was the only physical pastime linked to less dementia. One study proves little, but it is a lovely one.

You need no partner and no talent. Three songs in the kitchen make ten minutes, exactly what your glucose would like after dinner. Classes add people, and people are the reason you come back in November.

If you feel silly, begin with the lights low. Watch your line after the third song: few workouts bend it down so quickly, because the largest muscles do most of the work. Then play a fourth.
`,
};
