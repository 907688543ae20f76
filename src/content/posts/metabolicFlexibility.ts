import type { PostSource } from '@/content/writing/postsOf';

export const metabolicFlexibility: PostSource = {
  slug: 'metabolic-flexibility',
  title: 'Can your body switch fuels?',
  category: 'Metabolic Health',
  published: '2025-09-16',
  minutes: 4,
  description: 'What it means to burn fat and sugar with ease.',
  text: 'After a meal a healthy body burns glucose, between meals it turns to fat. People who can hardly go four hours without a snack often switch slowly. Longer breaks between meals, easy movement before breakfast and fewer liquid calories train the change. Go gently, and do not fast if you are pregnant or take medicine that lowers glucose.',
};
