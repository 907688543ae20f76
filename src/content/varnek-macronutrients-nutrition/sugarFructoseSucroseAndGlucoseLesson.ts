/*
 * Supplies the film lesson on how the two halves of table sugar differ.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * Last of eleven, at position 110. A lesson inserted anywhere before it would push it to 120. Its
 * two tags cover added and total sugar.
 */
export const sugarFructoseSucroseAndGlucoseLesson: ArticleSource = {
  slug: 'varnek-sugar-fructose-sucrose-and-glucose',
  uuid: '4112263e-4b97-4dc6-a2eb-dad257e87145',
  title: 'Sugar, fructose and glucose',
  published: '2024-08-07T11:42:26.009Z',
  date: '2024-05-03 12:00',
  screens: ['MY-DATA-TOTAL_ADDED_SUGAR', 'MY-DATA-TOTAL_SUGAR'],
  film: '8e34606ae44f48ece0c86d58dabd0abdb935361adba4',
  text: `
Table sugar is half glucose and half fructose. Your sensor sees only the first half; your liver has to deal with the other.
`,
};
