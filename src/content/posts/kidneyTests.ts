/*
 * Exports the article on reading kidney results, built around one blood test and one urine test,
 * and linked to a lab value through the extra biomarker field.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The description promises two tests, and the bold names creatinine and albumin deliver them;
 * cystatin C is the tie-breaker for muscular people, not a third test. Both limits need time as
 * well as a number: an eGFR of 55 counts as disease after three months below 60, and albumin must
 * exceed 30 twice.
 */
export const kidneyTests: PostSource = {
  slug: 'kidney-tests',
  title: 'What your kidney values mean',
  category: 'Lab Tests',
  tags: ['Kidneys', 'Blood pressure', 'Diabetes', 'Creatinine'],
  biomarker: 'eGFR',
  published: '2024-04-11',
  description: 'Two tests tell the story: one from blood, one from urine.',
  text: `
Kidneys filter about 45 gallons a day and do not complain until most of their reserve is gone. That is why we test them.

**Creatinine** is waste from muscle. From it, your age and your sex, the lab estimates the filter's speed, the **eGFR**. Above 90 is normal, 60 to 90 usually is too if the urine is fine. Below 60 for three months means kidney disease. Very muscular people and those who take creatine look worse on paper than they are. **Cystatin C** settles it.

**Albumin in the urine** appears earlier. A healthy filter keeps protein in. More than 30 milligrams per gram of creatinine, twice within three months, is an early leak.

High pressure and high glucose are the two great enemies, and both can be treated. New medicines protect the filter as well.

Drink before the test, avoid hard training the day before, and if your values are low, take ibuprofen and its relatives only when your doctor agrees.
`,
};
