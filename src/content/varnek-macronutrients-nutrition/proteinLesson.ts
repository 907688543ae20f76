/*
 * Supplies the film lesson on why and when to eat protein.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The date is copied into the record without being parsed or checked, so a slip in its form would
 * pass unnoticed here.
 */
export const proteinLesson: ArticleSource = {
  slug: 'varnek-protein',
  uuid: 'ff8a69bf-8569-4bcd-b024-9f91766a4754',
  title: 'Protein',
  published: '2024-08-07T12:24:26.120Z',
  date: '2024-05-03 12:00',
  screens: ['MY-DATA-TOTAL_PROTEIN'],
  film: '63433a5003da1140209566681d0e08a5818b4f7b1aba',
  text: `
Protein keeps muscles and keeps you full. Spread it over the day and begin at breakfast, where most people have least.
`,
};
