/*
 * Supplies the article on ApoB in the same three parts as the other two markers: what, why, and
 * what helps.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * One ApoB per particle is what makes the count meaningful: the number of ApoB equals the number
 * of particles.
 */
export const otherKeyMarkersApob: ArticleSource = {
  slug: 'other-key-markers-apob',
  title: 'Markers to know: ApoB',
  published: '2024-08-15T16:58:14.944Z',
  date: '2023-10-13 00:00',
  uuid: '712a67af-3942-42b6-86c0-d3d148e14609',
  film: '78f27a837c86ecc46e2f80b3eb3e5437a0191e62f8dd',
  hasPoster: true,
  text: `
## What it is

ApoB counts the particles that carry cholesterol into the walls of your arteries. Each has exactly one.

## Why it matters

More particles mean a higher risk for heart and vessels, also when LDL cholesterol looks fine.

## What helps

Less saturated fat, more fiber, exercise, and medicine when your doctor advises it. [Read more](post:cholesterol-beyond-ldl).
`,
};
