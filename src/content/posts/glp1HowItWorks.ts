/*
 * Sets out a Metabolic Health post on GLP-1 medicines, going from the natural hormone to trial
 * results, risks and what follows when treatment ends.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The regain applies to the weight lost, not to body weight: someone at 200 pounds who loses 15
 * percent drops 30 to reach 170, then regains about 20 and ends near 190. The risk paragraph mixes
 * common effects, warning signs, people who must not take the drugs and birth control rules that
 * differ by drug, so keep each condition attached to its own medicine when shortening it.
 */
export const glp1HowItWorks: PostSource = {
  slug: 'glp1-how-it-works',
  title: 'How GLP-1 medicines work',
  category: 'Metabolic Health',
  tags: ['GLP-1', 'Appetite', 'Medicines', 'Semaglutide', 'Tirzepatide'],
  published: '2023-07-12',
  description: 'They copy a hormone that your gut makes after each meal, and make it last for a week.',
  text: `
The real GLP-1 is gone within two minutes. It tells the pancreas to release insulin when glucose is high, slows the stomach, and lets the brain know that you have had enough. The medicine does the same all the time. People describe it as silence: food stops calling from the kitchen.

In trials, people lost about 15 percent of their weight in 16 months with semaglutide, and about 20 with tirzepatide, which copies a second hormone as well. In people with diabetes and heart disease, heart attacks and strokes became fewer.

Nausea, constipation and tiredness are common, above all when the dose goes up. Together with insulin or a sulfonylurea it can cause lows. Rare but serious are an inflamed pancreas and gallstones: strong stomach pain that does not pass needs a doctor the same day. Nobody should take these medicines who has had medullary thyroid cancer, has it in the family, or has the inherited syndrome MEN 2. Nor are they for pregnancy. Use birth control, with tirzepatide not the pill alone, and stop semaglutide at least two months before you try for a child.

After stopping, most people gain back two thirds within a year. So it is a long treatment, and the months of quiet are the best time to learn what should stay: protein first, strength, sleep.
`,
};
