/*
 * Explains why a sensor may show trouble years before a lab value does: the rises after meals grow
 * longer and higher first, while there is time to act.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const glucoseMonitorsMetabolicDysfunctionLesson: ArticleSource = {
  slug: 'varnek-glucose-monitors-metabolic-dysfunction',
  uuid: 'a46f4910-41ba-4c02-8944-1a2e722f4aca',
  title: 'What a sensor can show early',
  published: '2024-08-06T15:14:53.403Z',
  date: '2024-05-03 12:00',
  film: '1042bccc340c741a18bbeb114c995dcf5a711a278380',
  text: `
Longer and higher rises after meals can appear years before a lab value leaves its range. That is the best time to act.
`,
};
