import type { ArticleSource } from '@/content/writing/articlesOf';

export const glucoseMonitorsMetabolicDysfunctionLesson: ArticleSource = {
  slug: 'varnek-glucose-monitors-metabolic-dysfunction',
  title: 'What a sensor can show early',
  published: '2024-05-03',
  film: '1042bccc340c741a18bbeb114c995dcf5a711a278380',
  text: `
Longer and higher rises after meals can appear years before a lab value leaves its range. That is the best time to act.
`,
};
