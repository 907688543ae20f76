/*
 * Holds the article on glucose and aging as a typed object that other modules can import by name.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The rise is given per decade, so it adds up: one or two points over the four decades from thirty
 * to seventy make 4 to 8 points. The HbA1c of 8 applies to the example of an 85-year-old with
 * diabetes and is no general goal.
 */
export const ageAndGlucose: PostSource = {
  slug: 'age-and-glucose',
  title: 'Does glucose rise with age?',
  category: 'Metabolic Health',
  tags: ['Aging', 'Muscle', 'Glucose'],
  published: '2024-09-09',
  description: 'A little, yes. Less because of birthdays than because of what we stop doing.',
  text: `
Between thirty and seventy, fasting glucose climbs by one or two points in each decade, and the rise after meals by more. The pancreas gets slower, and muscle shrinks by 3 to 8 percent in ten years. Fewer muscles mean less room for sugar.

But when researchers compared old and young people who trained equally hard, most of the gap in insulin sensitivity was gone. Age had been blamed for the sofa.

So the plan for the second half of life is not a stricter diet. It is strength. Two sessions a week, more protein than before, above all at breakfast, and steps after meals.

Goals may change as well. For someone of 85 with diabetes, a low is more dangerous than a high, since it can end in a fall. Doctors then accept an HbA1c of 8. Being strict is not the same as being kind.
`,
};
