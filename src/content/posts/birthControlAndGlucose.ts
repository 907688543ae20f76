/*
 * Exposes the article on contraception and metabolism as data, ordered from everyday effects to
 * the cases where estrogen should be avoided.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * One tag sits in double quotes because its apostrophe would end a single-quoted string. The
 * average of ten pounds in three years is a little over three pounds a year. The four weeks of
 * extra protection with tirzepatide begin again at each higher dose, so a second step after three
 * weeks restarts the count.
 */
export const birthControlAndGlucose: PostSource = {
  slug: 'birth-control-and-glucose',
  title: 'Birth control and your metabolism',
  category: 'Hormones',
  tags: ['Contraception', "Women's health", 'Medicines'],
  published: '2023-11-13',
  description: 'For most women the pill hardly touches glucose. Some should choose with care.',
  text: `
Modern pills with estrogen and a progestin change insulin sensitivity a little and fasting glucose hardly at all. They may raise triglycerides and blood pressure, so have the latter checked before you start and again after three months.

The three-month shot is the one that most often brings weight, on average about ten pounds in three years, and more in teenagers who are heavy already. Hormonal coils act mostly where they sit. Copper ones have no hormones at all.

If you have migraine with aura, high blood pressure, smoke past 35, have had a clot, or have lived with diabetes for over twenty years, estrogen is not for you. There are good ways without it. On any pill with estrogen, a swollen and painful leg, chest pain or sudden short breath is an emergency: it can be a clot.

One important note on tirzepatide, a medicine for weight and diabetes: it slows the stomach, and the pill may not be taken up fully. Use a condom as well for four weeks after the start and after each higher dose.

On a sensor, compare months, not days.
`,
};
