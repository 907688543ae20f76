/*
 * Supplies the article that defines metabolic health through a list of six measurable signs.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * "All of them" in the last paragraph refers to the list above it, so a new sign also changes that
 * claim.
 */
export const whatIsMetabolicHealth: ArticleSource = {
  slug: 'what-is-metabolic-health',
  title: 'What is metabolic health?',
  published: '2024-08-15T16:49:28.672Z',
  date: '2023-10-13 00:00',
  uuid: '233a7daa-fb83-40b4-913e-86db2bd37d4f',
  text: `
It tells how well your body turns food into energy and stores the rest.

It shows in:

- glucose before breakfast
- long-term glucose (HbA1c)
- triglycerides
- HDL cholesterol
- blood pressure
- waist

Few adults have all of them in the best range, and each can be improved. [Read more](post:start-small).
`,
};
