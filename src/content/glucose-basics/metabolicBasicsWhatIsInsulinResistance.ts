/*
 * Supplies the article on insulin resistance, from what happens in the cells to signs and
 * remedies.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The text says that glucose can look normal for years, which is why it points to fasting insulin
 * and a doctor rather than to the sensor's line. Keep that if you shorten it.
 */
export const metabolicBasicsWhatIsInsulinResistance: ArticleSource = {
  slug: 'metabolic-basics-what-is-insulin-resistance',
  title: 'What is insulin resistance?',
  published: '2024-08-15T16:57:11.116Z',
  date: '2023-10-13 00:00',
  uuid: '4097c806-0a58-49de-b436-ffd574b8cc30',
  film: 'b10039964f049020780f14632f1317efbd6c623c05c2',
  hasPoster: true,
  text: `
## In short

Cells answer insulin less and less, so the body makes more of it. Glucose can look normal for years while this goes on.

## Signs

Tiredness after meals, more fat around the waist, high triglycerides. A blood test for fasting insulin shows more.

## What helps

Strength training, sleep, fewer refined carbs and, if you carry much weight, losing some of it. [Read more](post:strength-and-insulin). Ask your doctor about tests.
`,
};
