/*
 * Publishes a lab post as data, explaining what the value measures, what raises it, how fast it
 * falls and when it calls for a doctor.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Three borders are used: under 100 is liked, under 150 is the fasting limit, and above 500 is
 * urgent. A reading of 210 lowered by a third becomes 140, which passes the second border but not
 * the first. The biomarker field names the measured value apart from the title.
 */
export const triglyceridesExplained: PostSource = {
  slug: 'triglycerides-explained',
  title: 'Triglycerides: the fat that answers fastest',
  category: 'Lab Tests',
  tags: ['Cholesterol', 'Carbs', 'Alcohol'],
  biomarker: 'Triglycerides',
  published: '2023-08-21',
  description: 'No other value in your lipid panel reacts so quickly to what you do.',
  text: `
After a meal, the liver packs what you did not burn into fat and sends it off in the blood. Triglycerides measure that traffic. Fasting, they should be under 150 milligrams per deciliter, and many doctors like to see them under 100.

High values usually point to sugar, white flour, alcohol or insulin resistance, and less to the fat on your plate. An unknown thyroid problem, some medicines and your genes can raise them, too.

The good side is the speed. Two weeks without sweet drinks and alcohol can lower them by a third. Losing five to ten pounds, a walk after dinner and fatty fish do the rest.

Eat nothing for 10 to 12 hours before the test if a former result was high, and do not drink alcohol for two days. A party on Saturday still shows on Monday.

Above 500, see a doctor soon. At such heights the pancreas is at risk, and strong stomach pain with vomiting is an emergency.
`,
};
