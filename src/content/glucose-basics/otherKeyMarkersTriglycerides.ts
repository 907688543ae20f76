/*
 * Supplies the article on triglycerides, built like its neighbors on ApoB and uric acid.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The limit of 150 mg/dL holds for a fasting test, so the number and the words about not having
 * eaten belong together.
 */
export const otherKeyMarkersTriglycerides: ArticleSource = {
  slug: 'other-key-markers-triglycerides',
  title: 'Markers to know: triglycerides',
  published: '2024-08-07T03:08:24.931Z',
  date: '2023-10-13 00:00',
  uuid: 'c6778813-e460-4fc5-ab13-5d6ea379eaf3',
  film: 'a679930216ef6e2f9ba6e3558aab79eec05e3f8e5d84',
  hasPoster: true,
  text: `
## What they are

The fat that travels in your blood. Below 150 mg/dL counts as normal when you have not eaten.

## Why they matter

High values often go with insulin resistance.

## What helps

Less sugar and alcohol, more movement, and fish twice a week. [Read more](post:cholesterol-beyond-ldl).
`,
};
