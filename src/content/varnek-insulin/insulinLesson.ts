/*
 * Supplies the basic film lesson on what insulin does in the body.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * Third in the collection's list, so (2 + 1) * 10 gives position 30.
 */
export const insulinLesson: ArticleSource = {
  slug: 'varnek-insulin',
  uuid: '90dc8d47-463d-4373-af1d-3f30dcab1d65',
  title: 'Insulin',
  published: '2024-08-06T19:23:07.990Z',
  date: '2024-05-03 12:00',
  film: 'e1014c424f3b75b8198b5f58253c2dbc7c75ddfc9c51',
  text: `
This hormone lets glucose into the cells and tells the body to store energy. We need it, and in the right measure.
`,
};
