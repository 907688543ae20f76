/*
 * Provides the metformin article as plain data that is checked against PostSource at compile time;
 * the import is type-only and leaves nothing behind at run time.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The description asks what the drug does and who should take it. The first paragraph answers the
 * first question and the last paragraph the second, so those two can't be cut without rewording
 * it. The template literal opens and closes on a line break, which makes both breaks part of the
 * string.
 */
export const metforminFacts: PostSource = {
  slug: 'metformin-facts',
  title: 'Metformin: an old drug with a new fan club',
  category: 'Metabolic Health',
  tags: ['Medicines', 'Diabetes', 'Longevity'],
  published: '2022-12-07',
  description: 'It costs four dollars a month. What does it do, and who should take it?',
  text: `
Metformin comes from a French lilac that was used in folk medicine. It mainly tells the liver to release less sugar. In type 2 diabetes it lowers HbA1c by about one point, does not cause lows by itself, and may take off a few pounds.

One person in four has diarrhea or nausea at first. Starting with a small dose, with dinner, and the slow-release form help most of them. Over years it can use up vitamin B12, so have that checked. With weak kidneys the dose must be smaller, or another drug is better. And when you are so ill that you cannot keep water down, ask your doctor whether to pause it.

Can it slow aging? Hopes came from studies in which people with diabetes on metformin lived longer than others without the disease. Newer data did not repeat that. A trial in healthy older people has been planned for years. In two studies metformin even took away part of what exercise does for muscles.

So if you have diabetes or a high risk, talk about it. If you are healthy, the better drug is still the staircase.
`,
};
