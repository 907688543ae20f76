/*
 * Describes what sauna heat does for heart and mood, warns that sensors may read too high in it,
 * and lists who should stay out; keep that warning when shortening the text.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const saunasMetabolicBenefitsLesson: ArticleSource = {
  slug: 'varnek-saunas-metabolic-benefits',
  uuid: 'c741b987-4bac-49eb-88a7-cebc1ec6ecd7',
  title: 'Saunas',
  published: '2024-08-07T13:51:38.143Z',
  date: '2024-05-02 12:00',
  film: '55622bfb1052438fed5259c3055244c513995d680903',
  text: `
Heat makes the heart work as on a brisk walk and relaxes you. Sensors can show too high values in it, so look at the line afterwards. Leave it out in pregnancy, after alcohol, or with heart trouble that your doctor has not cleared.
`,
};
