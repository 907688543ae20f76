import type { PostSource } from '@/content/writing/postsOf';

export const fastingGlucoseMorning: PostSource = {
  slug: 'fasting-glucose-morning',
  title: 'Why is my fasting glucose higher than at midnight?',
  category: 'Lab Tests',
  tags: ['Glucose', 'Dawn', 'Prediabetes'],
  biomarker: 'Fasting glucose',
  published: '2024-01-01',
  description: 'You have eaten nothing, and still the number climbed. Meet the dawn effect.',
  text: `
Between four and eight in the morning, the body prepares to get up. Cortisol and growth hormone tell the liver to release sugar. Healthy people answer with a bit more insulin, and the line hardly moves. With insulin resistance the answer is weak, and you may wake at 105 after a night at 90.

In a blood test, 70 to 99 is normal, 100 to 125 is called prediabetes, and 126 or more on two days means diabetes. One value is a photograph. HbA1c and a sensor are the film.

What lowers the morning? An earlier and smaller dinner, a walk after it, enough sleep, and less alcohol. Strength training helps within weeks.

Make sure that the test is fair. Eight hours without food, water allowed, no coffee and no run on the way. If you slept for four hours or had a cold, say so, or come back another day.
`,
};
