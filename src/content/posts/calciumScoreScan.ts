/*
 * Introduces the coronary calcium scan in an article object that says what the score means, whom
 * it helps and whom it does not.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The biomarker string names the measured value, whereas the title speaks of a picture. A zero can
 * justify waiting with a statin for many people between 45 and 75, but the text takes that comfort
 * away from smokers, people with diabetes and those with a strong family history, so the
 * exceptions must stay with the rule.
 */
export const calciumScoreScan: PostSource = {
  slug: 'calcium-score-scan',
  title: 'A picture of your arteries',
  category: 'Lab Tests',
  tags: ['Heart', 'Imaging', 'Risk'],
  biomarker: 'Coronary calcium',
  published: '2022-09-09',
  description: 'Blood tests estimate a risk. This scan looks whether it has come true.',
  text: `
A coronary calcium scan is a quick CT of the heart, without needles. It finds calcium in the walls of the arteries, the scars of old plaques. The result is a number: 0 is clean, up to 100 is mild, above 300 is a lot.

It is most useful when you and your doctor are in doubt about a statin. With zero, many people between 45 and 75 can wait for some years. With 100 or more, the medicine clearly pays off.

It is less useful for young people, whose plaques are still soft and do not show. For people who have heart disease already it adds nothing. And a zero does not protect smokers, people with diabetes, or those with a strong family history.

The dose of radiation is small, about what you get from nature in four months. The scan costs 75 to 200 dollars and is often not covered.

Under statins the score may go up. That is no bad sign. Plaques become harder, and hard ones seldom burst.
`,
};
