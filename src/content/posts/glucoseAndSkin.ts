/*
 * Wraps a Metabolic Health post on skin signs in one object, treating them as a reason to test
 * glucose and not as a diagnosis.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The same patches carry two meanings, and the text keeps them apart: new ones call for a glucose
 * check, while sudden ones during weight loss need a doctor soon. The sore that is not felt has
 * the tightest limit, the next day, so don't merge these into one general advice.
 */
export const glucoseAndSkin: PostSource = {
  slug: 'glucose-and-skin',
  title: 'Can your skin show insulin resistance?',
  category: 'Metabolic Health',
  tags: ['Skin', 'Insulin', 'Signs'],
  published: '2021-12-20',
  description: 'Dark velvet in the folds is a message worth reading.',
  text: `
High insulin makes some skin cells grow. The result is called acanthosis nigricans: soft, dark, slightly thick patches on the neck, in the armpits or on the knuckles. Scrubbing does not help, because it is no dirt. Small tags of skin in the same places are another hint.

They don't prove anything. Some families have them without any illness. But if they are new and you have never had your glucose checked, it is a good reason to do it. When insulin falls, the patches fade within months.

Acne has a link to food as well. In trials, young people who ate fewer fast carbs for ten to twelve weeks had fewer pimples.

With long diabetes, skin gets dry and small wounds heal slowly. Look at your feet every evening. A sore that you don't feel is the dangerous one: show it to your doctor by the next day.

Dark patches that come suddenly in someone who is losing weight need a doctor soon.
`,
};
