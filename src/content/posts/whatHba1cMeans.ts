/*
 * Keeps an article on the HbA1c lab value as a plain data object, metadata first and body last.
 * The import is type-only: it lets the compiler check the fields and is gone at runtime.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The 126 comes from the usual conversion, 28.7 × 6 − 46.7 = 125.5, rounded up, so it is in mg/dL.
 */
export const whatHba1cMeans: PostSource = {
  slug: 'what-hba1c-means',
  title: 'What HbA1c means',
  category: 'Lab Tests',
  tags: ['Glucose', 'Diabetes', 'Labs', 'A1c'],
  biomarker: 'HbA1c',
  published: '2025-10-14',
  description: 'Three months of glucose in one number.',
  text: `
Sugar sticks to red blood cells, and the more there is in your blood, the more of it sticks. Since the cells live for about three months, HbA1c shows the average of that time, with the last weeks counting most.

Below 5.7 percent is normal. From 5.7 to 6.4 it's called prediabetes, and from 6.5 on, confirmed by a second test, diabetes. As a rule, 6 percent stands for an average glucose of 126.

It needs no fasting, and one pizza doesn't move it. But it has blind spots. Anemia, pregnancy, recent bleeding, kidney disease and some inherited forms of hemoglobin make it too high or too low. And it knows nothing of hills and valleys.

That is why a sensor is a good partner. One tells you where you stand, the other what to do on Tuesday.
`,
};
