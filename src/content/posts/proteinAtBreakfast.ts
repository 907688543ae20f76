import type { PostSource } from '@/content/writing/postsOf';

export const proteinAtBreakfast: PostSource = {
  slug: 'protein-at-breakfast',
  title: 'How much protein does breakfast need?',
  category: 'Nutrition',
  published: '2025-11-04',
  minutes: 4,
  description: 'A first meal that keeps you full until noon.',
  text: 'Aim for 25 to 30 grams. That is three eggs, or a bowl of skyr with nuts, or tofu scramble on toast. People who start the day this way tend to snack less in the afternoon, and their lines are calmer at lunch too. If mornings are rushed, prepare egg muffins or overnight oats with protein on Sunday.',
};
