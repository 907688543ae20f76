/*
 * Supplies the film lesson that defines metabolic health.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The title is used twice in the record, as the name of the story and as the title within its
 * content.
 */
export const metabolicHealthLesson: ArticleSource = {
  slug: 'varnek-metabolic-health',
  uuid: '26a6bedc-8cc8-4233-93a1-05f71c47ee7d',
  title: 'Metabolic health',
  published: '2024-08-06T14:56:03.861Z',
  date: '2024-05-03 12:00',
  film: 'a409717f3f97c388e559a37408bb9317681ef2f98d22',
  text: `
It is the state of the system that turns food into energy. Five simple measures describe it, from waist to triglycerides, and each answers to what you do every day.
`,
};
