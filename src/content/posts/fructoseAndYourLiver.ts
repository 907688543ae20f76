import type { PostSource } from '@/content/writing/postsOf';

export const fructoseAndYourLiver: PostSource = {
  slug: 'fructose-and-your-liver',
  title: 'Fructose: what your sensor does not see',
  category: 'Nutrition',
  published: '2025-03-11',
  minutes: 5,
  description: 'Fruit is fine. Sweet drinks are another matter.',
  text: 'Fructose hardly raises glucose. The liver takes it up and turns what is too much into fat. Whole fruit brings little of it, slowly.',
};
