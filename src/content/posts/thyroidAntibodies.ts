/*
 * Provides a lab post as a constant object whose text treats the antibodies as a forecast rather
 * than a target, so its advice is to follow TSH and not the antibody level.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The 4 percent is a yearly chance and adds up: of 100 such people about 4 are affected after one
 * year and roughly 34 after ten, which is why the text asks for a yearly test. One tag is in
 * double quotes because it contains an apostrophe.
 */
export const thyroidAntibodies: PostSource = {
  slug: 'thyroid-antibodies',
  title: 'What thyroid antibodies tell',
  category: 'Lab Tests',
  tags: ['Thyroid', 'Immune system', "Women's health"],
  biomarker: 'TPO antibodies',
  published: '2024-04-17',
  description: 'The gland still works. The immune system has begun to argue with it.',
  text: `
When TSH is a little high, doctors often look for antibodies against TPO, an enzyme of the thyroid. About one adult in ten has them, women far more often than men. In most of them the gland works normally for years.

They do change the forecast. If your TSH is high and you have antibodies, the chance of a real underactive thyroid is about 4 percent a year. So one test of TSH every year is a sensible plan, and so is one early in pregnancy.

The height of the antibodies matters little, and measuring them again and again gives no new knowledge. Nor do you need to treat them. What is treated is a lack of hormone.

Selenium is often recommended. It can lower the antibodies somewhat, but there is no good proof that people feel better. One Brazil nut a day gives you enough of it. A handful every day is too much.

Stop biotin two days before any thyroid test. It can make the results look wrong.
`,
};
