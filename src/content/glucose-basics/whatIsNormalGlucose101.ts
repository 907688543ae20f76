/*
 * Supplies the article with the usual glucose ranges for adults without diabetes.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The ranges before breakfast follow each other without a gap, 70 to 99, 100 to 125, then 126 and
 * more, so moving one border means moving its neighbor too.
 */
export const whatIsNormalGlucose101: ArticleSource = {
  slug: 'what-is-normal-glucose-101',
  title: 'Normal glucose, in numbers',
  published: '2024-08-07T03:21:58.727Z',
  date: '2023-06-30 00:00',
  uuid: '109a7118-f83a-4e3d-8282-41f23a0adafc',
  screens: ['MY-DATA-GLUCOSE_AVG'],
  film: '2f522d30a8666f2e65d2c4c9d0d4f717c8c38b4b9784',
  hasPoster: true,
  text: `
## For adults without diabetes

- **Before breakfast**: 70 to 99 mg/dL
- **Two hours after eating**: below 140 mg/dL

From 100 to 125 mg/dL before breakfast is called prediabetes, 126 and more diabetes, if a second test confirms it.

Only a lab test and your doctor can tell. [Read more](post:what-your-spikes-tell).
`,
};
