import type { PostSource } from '@/content/writing/postsOf';

export const whatYourSpikesTell: PostSource = {
  slug: 'what-your-spikes-tell',
  title: 'What your glucose spikes tell you',
  category: 'Nutrition',
  published: '2025-06-12',
  minutes: 4,
  description: 'A spike is a question, not a verdict. Here is how to find its answer.',
  text: 'Look at what came before: food, stress, exercise or a short night. Repeat the meal with one change. Keep what works, and leave the rest.',
};
