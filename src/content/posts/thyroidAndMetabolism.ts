/*
 * Assembles the post on TSH and the thyroid, tagged with a biomarker, and explains how to read and
 * repeat the test.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The value runs opposite to the gland: with the usual range of about 0.4 to 4, a result of 9
 * points to a slow thyroid, not a fast one. Keep that direction when rewording. Age and pregnancy
 * shift the range, so 6 can be normal at eighty.
 */
export const thyroidAndMetabolism: PostSource = {
  slug: 'thyroid-and-metabolism',
  title: 'Your thyroid sets the pace',
  category: 'Lab Tests',
  tags: ['Thyroid', 'Energy', 'Hormones'],
  biomarker: 'TSH',
  published: '2025-01-28',
  description: 'What TSH tells, and what it does not.',
  text: `
TSH is the brain's call to the thyroid. If the gland makes too little hormone, the brain calls louder, and TSH rises. So a high value means a slow thyroid, which confuses everyone the first time.

When it's slow, everything is: digestion, warmth, mood, hair, and the pulse. When it's too fast, you sweat, lose weight, sleep badly and feel your heart.

The usual range goes from about 0.4 to 4. It rises with age, and 6 can be normal at eighty. It is lower in early pregnancy. One odd value is no diagnosis, since a flu or a bad week can do it. The test is repeated after six to eight weeks, together with free T4.

A thyroid that isn't treated also changes other results. It can raise LDL cholesterol, for example. Treat the gland first, and then judge the rest.
`,
};
