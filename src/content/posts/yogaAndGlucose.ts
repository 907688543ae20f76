/*
 * Weighs the benefits of yoga against its limits, in one exported object typed as a post, with the
 * body as its last field.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The 0.4 points are percentage points of HbA1c, not a relative change: 7.5 would become 7.1, a
 * relative fall of about 5 percent. It is also the difference from usual care alone, so it is not
 * the whole drop that the yoga groups saw.
 */
export const yogaAndGlucose: PostSource = {
  slug: 'yoga-and-glucose',
  title: 'What yoga does, and what it does not',
  category: 'Exercise',
  tags: ['Yoga', 'Stress', 'Flexibility'],
  published: '2023-01-16',
  description: 'It will not make you run faster. It may lower your fasting glucose.',
  text: `
When researchers combined trials in people with type 2 diabetes, those who did yoga besides their usual care lowered their HbA1c by around 0.4 points more. Part of that comes from muscles that hold you in odd positions. Part probably comes from breathing slowly, because stress hormones raise glucose all by themselves.

It also makes you steadier on your feet and helps with pain in the lower back, about as much as physiotherapy does.

What it does not do: most styles are too gentle to train the heart, and your own weight stops being a challenge after a while. So let it be the third thing in your week, beside walking and weights.

Pick a class by its pace. "Restorative" means lying on cushions. "Vinyasa" means you will sweat. With glaucoma or very high blood pressure, leave out the headstands, and tell the teacher before, not after.
`,
};
