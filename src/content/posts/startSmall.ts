import type { PostSource } from '@/content/writing/postsOf';

export const startSmall: PostSource = {
  slug: 'start-small',
  title: 'Start small: how habits stay',
  category: 'Metabolic Health',
  published: '2025-01-07',
  minutes: 4,
  description: 'The best plan is one that you still follow in March.',
  text: 'Choose one habit, tie it to something that you do anyway, and make it so easy that you cannot fail. Add the next one after two weeks.',
};
