/*
 * Offers the cystatin C post, a lab article whose biomarker value repeats the name used in the
 * title.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The case for the test is that creatinine follows muscle: a muscular person looks worse than the
 * kidneys are, a frail one better. The eGFR range of 45 to 60 applies only where no good reason
 * explains it. The list of disturbing factors keeps the value from being read as exact.
 */
export const cystatinC: PostSource = {
  slug: 'cystatin-c',
  title: 'Cystatin C: a fairer look at your kidneys',
  category: 'Lab Tests',
  tags: ['Kidneys', 'Muscle', 'Aging'],
  biomarker: 'Cystatin C',
  published: '2022-09-26',
  description: 'Creatinine judges you by your muscles. This one does not.',
  text: `
Two people with the same kidneys can have very different creatinine. The weightlifter looks ill, and the thin woman of eighty looks healthier than she is. The lab's formula knows age and sex, but not what is under your shirt.

Cystatin C comes from nearly all cells at a steady rate, whatever your build or your diet. Used together with creatinine, it gives the best estimate without a complicated test.

Ask for it if your eGFR is between 45 and 60 for no good reason, if you have very much or very little muscle, take creatine, or when a medicine must be dosed by the kidneys.

It has weak points of its own. Cortisone, smoking, strong inflammation, a lot of body fat and an overactive thyroid change it.

In studies it foretells heart disease better than creatinine does. One value with two names for your doctor to look at is often all that it takes to remove a diagnosis, or to make it in time.
`,
};
