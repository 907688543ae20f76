import type { PostSource } from '@/content/writing/postsOf';

export const breakfastWithoutACrash: PostSource = {
  slug: 'breakfast-without-a-crash',
  title: 'Breakfast without a crash',
  category: 'Nutrition',
  published: '2025-11-18',
  minutes: 3,
  description: 'Five breakfasts that carry you to lunch.',
  text: "Eggs with vegetables, yogurt with nuts, chia pudding, cottage cheese with berries, or last night's dinner.",
};
