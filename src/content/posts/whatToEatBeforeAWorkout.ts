import type { PostSource } from '@/content/writing/postsOf';

export const whatToEatBeforeAWorkout: PostSource = {
  slug: 'what-to-eat-before-a-workout',
  title: 'What to eat before a workout',
  category: 'Exercise',
  published: '2025-10-28',
  minutes: 4,
  description: 'Fuel that lasts, without a spike before you start.',
  text: 'A small snack with protein and a few slow carbs, about an hour before you train, is enough for most sessions under an hour. Greek yogurt with berries or an egg on rye works well. Many people train early on an empty stomach and feel fine: watch your energy and your line, and keep what suits you. After long or hard sessions, eat a full meal with protein within two hours.',
};
