/*
 * Declares a Metabolic Health post on fat in the liver, going from cause to risk, then to
 * detection and recovery.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * It sets no biomarker, although the text names a score built from age and three blood values, so
 * the post is tied to no single lab result. The hopeful ending rests on a small trial in children;
 * keep that qualifier beside the nine days, or the claim grows larger than its source.
 */
export const fattyLiverBasics: PostSource = {
  slug: 'fatty-liver-basics',
  title: 'The liver that stores too much',
  category: 'Metabolic Health',
  tags: ['Liver', 'Sugar', 'Weight'],
  published: '2024-07-22',
  description: 'It is the most common liver disease there is, and it may be your earliest warning.',
  text: `
A healthy liver has hardly any fat. When there is more sugar and fat in the blood than muscles can use, it stores the rest. Doctors now call it metabolic dysfunction-associated steatotic liver disease. You may go on saying fatty liver.

About a third of adults have it. In most of them it does little harm to the liver itself. In some it becomes inflamed and scars. For all of them it raises the risk of diabetes and heart disease, because such a liver goes on releasing sugar when it should stop.

You can't feel it. An ultrasound shows it, and a simple score called FIB-4, from your age and three blood values, tells whether scars are likely.

It is also the organ that forgives most. In one small trial, children who ate the same calories with hardly any added sugar had clearly less liver fat after nine days. Nine days is not a long time.
`,
};
