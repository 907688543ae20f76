/*
 * Contributes the article on healthy glucose ranges as a constant, its figures written into the
 * prose in milligrams per deciliter rather than kept as separate fields.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The "more than an hour outside" follows from the 95 percent: the other 5 percent of 24 hours is
 * 1.2 hours, or 72 minutes. Recalculate it if the share is edited.
 */
export const normalIsARange: PostSource = {
  slug: 'normal-is-a-range',
  title: 'Normal is a range, not a line',
  category: 'Metabolic Health',
  tags: ['Glucose', 'Sensors', 'Mindset'],
  published: '2025-04-15',
  description: 'How far glucose moves in people without diabetes.',
  text: `
Most healthy people spend about 95 percent of the day between 70 and 140 milligrams per deciliter. That leaves more than an hour outside, and it is no accident and no illness.

The line moves when you eat, climb stairs, sleep badly, have a cold, get angry or take a hot shower. A thermometer on the street doesn't stand still either.

Three questions tell you more than the highest point of the day. How often does it go above 140? How long does it stay there? Is this month calmer than the last one?

And one comparison is useless: your line and your friend's. You have other genes, other muscles, other nights, and a sensor that may read ten points higher.

Talk to your doctor if you often see more than 180 after meals, or more than 125 before breakfast.
`,
};
