/*
 * Supplies the film lesson on what metabolism is and what shapes it.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The text is handed to richText untrimmed, with the line breaks just inside the backticks.
 */
export const metabolismLesson: ArticleSource = {
  slug: 'varnek-metabolism',
  uuid: 'e9680807-208c-4263-be8c-84611182a9a9',
  title: 'Metabolism',
  published: '2024-08-06T15:02:19.517Z',
  date: '2024-05-03 12:00',
  film: 'e1b4ea69b850c5ab5739045f8deb41bc58c65a2a1fe7',
  text: `
Metabolism is all that your cells do to make and use energy. Muscle, movement and sleep shape it far more than any single food.
`,
};
