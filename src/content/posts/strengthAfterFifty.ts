import type { PostSource } from '@/content/writing/postsOf';

export const strengthAfterFifty: PostSource = {
  slug: 'strength-after-fifty',
  title: 'Strength training after fifty',
  category: 'Exercise',
  published: '2025-04-08',
  minutes: 5,
  description: 'Muscle is where most of your glucose goes.',
  text: 'From middle age on we lose muscle each year unless we ask something of it. Less muscle means less room for glucose after a meal. Two sessions a week are enough to turn the trend: squats to a chair, pushes against a wall, rows with a band. Add weight slowly, and eat protein with every meal so that there is something to build from.',
};
