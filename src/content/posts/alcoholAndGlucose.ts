import type { PostSource } from '@/content/writing/postsOf';

export const alcoholAndGlucose: PostSource = {
  slug: 'alcohol-and-glucose',
  title: 'What a glass of wine does to your line',
  category: 'Nutrition',
  published: '2025-06-03',
  minutes: 5,
  description: 'Why glucose can fall in the night after drinks.',
  text: "While your liver breaks down alcohol it releases less sugar. With dry wine or spirits the line may therefore drop, sometimes hours later while you sleep. Beer, sweet wine and mixed drinks raise it first. Eat something with protein beside it, and know that people who take insulin or similar medicine need their doctor's advice here.",
};
