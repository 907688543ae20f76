import type { PostSource } from '@/content/writing/postsOf';

export const perimenopauseAndGlucose: PostSource = {
  slug: 'perimenopause-and-glucose',
  title: 'Glucose in perimenopause',
  category: 'Metabolic Health',
  published: '2025-07-08',
  minutes: 5,
  description: 'Why the same breakfast suddenly acts differently.',
  text: 'Estrogen helps cells respond to insulin. As it rises and falls, so does your line, and nights with hot flushes add to it. Strength training, protein at each meal and an earlier dinner make the largest difference. Log your cycle for a few months: patterns are easier to bear when you can see them.',
};
