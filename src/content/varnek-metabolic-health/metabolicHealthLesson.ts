import type { ArticleSource } from '@/content/writing/articlesOf';

export const metabolicHealthLesson: ArticleSource = {
  slug: 'varnek-metabolic-health',
  title: 'Metabolic health',
  published: '2024-05-03',
  film: 'a409717f3f97c388e559a37408bb9317681ef2f98d22',
  text: `
It is the state of the system that turns food into energy. Five simple measures describe it, from waist to triglycerides, and each answers to what you do every day.
`,
};
