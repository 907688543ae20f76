import type { ArticleSource } from '@/content/writing/articlesOf';

export const saunasMetabolicBenefitsLesson: ArticleSource = {
  slug: 'varnek-saunas-metabolic-benefits',
  title: 'Saunas',
  published: '2024-05-03',
  film: '55622bfb1052438fed5259c3055244c513995d680903',
  text: `
Heat makes the heart work as on a brisk walk and relaxes you. Sensors can show too high values in it, so look at the line afterwards.
`,
};
