/*
 * Carries an article that explains a ten-year heart risk estimate, what its bands mean and where
 * it misleads.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The bands leave a middle zone on purpose: a result of 12 is neither under 5 nor over 20, so
 * family history, Lp(a) and a calcium scan come in. The title speaks of ten years, and the third
 * paragraph adds the 30-year view because a short horizon makes young people's risk look small.
 */
export const knowYourHeartRisk: PostSource = {
  slug: 'know-your-heart-risk',
  title: 'Your heart in ten years',
  category: 'Heart Health',
  tags: ['Risk', 'Planning', 'Cholesterol'],
  published: '2024-02-06',
  description: 'Doctors use a calculator. You can look over their shoulder.',
  text: `
The calculator named PREVENT takes your age, sex, blood pressure, cholesterol, kidney value, and whether you smoke or have diabetes. It tells how many of 100 people like you will have a heart attack, a stroke or heart failure within ten years.

Under 5 is low, over 20 is high. Between them the talk begins. Then family history, Lp(a) and a calcium scan help to decide about medicine.

It has blind spots. Ten years are short when you are 35: a young smoker with high cholesterol gets a small number and has a long future. Ask for the 30-year risk as well.

Play with it. Enter your values, and then take away the cigarettes, or ten points of blood pressure. You see which change pays most for you. Often it isn't the one you have been worrying about.

Write the result beside the date. In five years you will be older and, with some luck, no riskier.
`,
};
