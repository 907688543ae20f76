/*
 * Builds the protein bar article as a typed object that turns label reading into a short numeric
 * check, followed by cautions about sweeteners and fiber.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * A bar passes with at least 10 grams of protein, less than 5 of added sugar and 3 or more of
 * fiber; 12, 4 and 3 would do. Ten grams of maltitol count like about five of sugar.
 */
export const proteinBarsDecoded: PostSource = {
  slug: 'protein-bars-decoded',
  title: 'Protein bars, decoded',
  category: 'Foods',
  tags: ['Protein', 'Snacks', 'Labels'],
  published: '2021-11-08',
  description: 'Some are a small meal. Others are candy that went to the gym.',
  text: `
Check three numbers. Protein: at least 10 grams, or why bother? Added sugar: less than 5. Fiber: 3 or more, best from nuts, seeds or oats, which you can see.

Then look for sugar alcohols, whose names end in "-ol". Erythritol hardly touches glucose. Maltitol does, about half as much as sugar, though many labels subtract it from the "net" carbs. In larger amounts most of them pull water into the gut, with results that you will remember. Chicory root fiber, often listed as inulin, can do the same to sensitive people.

A bar is useful in a bag, on a plane or between two meetings that should have been one. As a daily breakfast it is a poor stand-in: two eggs, or yogurt with nuts, cost less and keep you full for longer. Try a new bar on a quiet afternoon with your sensor on, not before an exam.
`,
};
