/*
 * Defines the post about glucose that rises without a meal, separating a short fright from days of
 * illness or pain and closing with rules for people with diabetes.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The contrast rests on duration: a fright passes within an hour or two, while illness lifts the
 * whole line and meals add their hills on top. Straight double quotes around the two log words are
 * ordinary characters inside a template literal. The sick-day warnings come last, so shortening
 * the article from the end would drop them.
 */
export const stressHormonesSpike: PostSource = {
  slug: 'stress-hormones-spike',
  title: 'Nothing eaten, and the line goes up',
  category: 'Hormones',
  tags: ['Stress', 'Glucose', 'Adrenaline', 'Cortisol'],
  published: '2023-05-31',
  description: 'A tooth, a sunburn or the flu can look like a sandwich.',
  text: `
Not every hill has a meal in it. Pain, an infection, a sunburn or an operation tell the body that something is wrong. It answers with adrenaline and cortisol, and the liver releases sugar for the repair.

It looks different from a fright. That is over within an hour or two. With a fever or an aching tooth the whole line moves up, day and night, and each meal adds its usual hill on top.

So don't judge your breakfast in such a week, and don't answer with a diet. Rest, drink, eat what you can keep down, and write "tooth" or "flu" beside the line. When you are well, it comes down by itself.

With diabetes, agree on a plan before you are ill. Never stop your long-acting insulin because you can't eat. Check your glucose every few hours, and your ketones if you use insulin or an SGLT2 inhibitor, which most doctors pause while you are ill. Vomiting, deep breathing or drowsiness need an ambulance.
`,
};
