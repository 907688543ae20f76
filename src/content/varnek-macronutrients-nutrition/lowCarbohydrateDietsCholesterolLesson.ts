/*
 * Supplies the film lesson on how eating few carbs affects blood fats.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * It touches two subjects and so has two tags, for spikes and for fat. Both reach the record in
 * the order given here.
 */
export const lowCarbohydrateDietsCholesterolLesson: ArticleSource = {
  slug: 'varnek-low-carbohydrate-diets-cholesterol',
  uuid: 'fab3957c-97a1-442c-aeda-b30372d18d20',
  title: 'Low carb diets and cholesterol',
  published: '2024-08-07T11:11:17.249Z',
  date: '2024-05-03 12:00',
  screens: ['MY-DATA-SPIKE_COUNT', 'MY-DATA-TOTAL_FAT'],
  film: '9d18c9e4ce6e1ec81a6aa79a0d25c99a168ea90c12f6',
  text: `
With few carbs, triglycerides mostly fall. LDL cholesterol rises in some people, above all with much saturated fat, so have it tested.
`,
};
