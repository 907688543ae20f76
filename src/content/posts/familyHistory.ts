/*
 * Publishes a Metabolic Health post as one typed constant, pairing inherited risk with the habits
 * and tests that can answer it.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The two risks are lifetime figures and do not add up: one parent gives about 40 percent, both
 * give near 70 and not 80. The age of 35 is a starting point for testing that moves earlier with
 * overweight or past diabetes in pregnancy, so keep that condition in the same sentence.
 */
export const familyHistory: PostSource = {
  slug: 'family-history',
  title: 'Diabetes in the family',
  category: 'Metabolic Health',
  tags: ['Genes', 'Prevention', 'Risk'],
  published: '2022-07-07',
  description: 'Your genes load the dice. You still throw them.',
  text: `
If one of your parents has type 2 diabetes, your own risk is about 40 percent over a lifetime. With both, it is near 70. Hundreds of small variants take part, most of them in how well the pancreas keeps up.

Families hand on more than genes, though. They share recipes, bedtimes and ideas of what a Sunday looks like. In the American prevention trial, people with the highest genetic risk gained just as much from weight loss and exercise as the others.

So use the knowledge. Have your HbA1c measured from 35 on, earlier if you are overweight or had diabetes in pregnancy. Tell your doctor who had it, and at what age. Slim relatives who fell ill young, generation after generation, may have a rare form that needs another treatment.

And cook something new with your children. A habit that you begin at forty is, to them, just how things are done.
`,
};
