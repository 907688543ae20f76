/*
 * Supplies the film lesson on what the liver does with more fructose than it can use.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * As hasPoster is left out, no -film.jpg is named for the film, and it begins with the picture of
 * the article.
 */
export const excessFructoseUricAcidAndMetabolicDysfunctionLesson: ArticleSource = {
  slug: 'varnek-excess-fructose-uric-acid-and-metabolic-dysfunction',
  uuid: '88dce910-6855-4166-b5a4-df1f60d1e6db',
  title: 'Too much fructose',
  published: '2024-08-07T11:29:16.192Z',
  date: '2024-05-03 12:00',
  film: '1bfb52a17ecb6b0da8446d1efa3944bd2d13fb041550',
  text: `
Sweet drinks bring more fructose than the liver can use. It becomes fat and uric acid, and both go with insulin resistance. Whole fruit does not have this effect.
`,
};
