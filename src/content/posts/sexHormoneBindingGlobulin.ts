/*
 * Gives the article on SHBG as a blood value, and links the post to that marker through a field of
 * its own.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The biomarker field is set here while posts such as soupFirst leave it out, so PostSource has to
 * treat it as optional, and code that reads it must cope with undefined. The typical ranges are
 * prose for readers, with units and separate values for men and women, and not data that a program
 * could compare against.
 */
export const sexHormoneBindingGlobulin: PostSource = {
  slug: 'sex-hormone-binding-globulin',
  title: 'SHBG: a small protein with big news',
  category: 'Lab Tests',
  tags: ['Hormones', 'Insulin', 'Liver'],
  biomarker: 'SHBG',
  published: '2022-05-16',
  description: 'It is measured for the sake of hormones. It also knows about your liver.',
  text: `
SHBG carries testosterone and estrogen through the blood, and what it carries is not at work. That is why a doctor needs it to judge your hormones.

The liver makes it, and a liver that stores fat makes less. High insulin pushes it down as well. In large studies, people with low SHBG developed type 2 diabetes several times more often, and genes that lower it do the same. So it may be more than a bystander.

What is typical? Men have about 10 to 50 nanomoles per liter, women 20 to 130, more with birth control pills or in pregnancy. High values occur with an overactive thyroid, in very slim people and in old age.

If yours is low, look at the neighbors: waist, triglycerides, ALT and fasting insulin. You cannot take SHBG, but it rises when you lose weight, move, and eat fewer sweets and more fiber.

In women with irregular periods, a low value fits with polycystic ovaries.
`,
};
