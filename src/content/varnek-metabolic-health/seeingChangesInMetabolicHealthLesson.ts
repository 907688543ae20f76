import type { ArticleSource } from '@/content/writing/articlesOf';

export const seeingChangesInMetabolicHealthLesson: ArticleSource = {
  slug: 'varnek-seeing-changes-in-metabolic-health',
  title: 'When will I see changes?',
  published: '2024-05-03',
  film: '443084fa540128376307d809a3e7b6660cf0f559b92d',
  text: `
Glucose after meals can improve within days, waking glucose within weeks. Lab values follow after about three months, so that is a good time to test again.
`,
};
