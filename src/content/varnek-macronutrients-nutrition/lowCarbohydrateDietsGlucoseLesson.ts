/*
 * Supplies the film lesson on how eating few carbs affects glucose spikes.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The slug differs from that of the cholesterol lesson only in its last word. They must stay
 * distinct, as articles are found by slug.
 */
export const lowCarbohydrateDietsGlucoseLesson: ArticleSource = {
  slug: 'varnek-low-carbohydrate-diets-glucose',
  uuid: 'ba08d106-d9f1-4148-918e-6445d3bb7f10',
  title: 'Low carb diets and glucose',
  published: '2024-08-07T11:05:49.617Z',
  date: '2024-05-03 12:00',
  screens: ['MY-DATA-SPIKE_COUNT'],
  film: '1d7a9ca849f1121b1d610d2949617df9c4ac23b88a96',
  text: `
Fewer carbs mean fewer spikes. After weeks with very few, a single plate of pasta can bring a higher rise than before: the body is out of practice.
`,
};
