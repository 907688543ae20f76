/*
 * Supplies the article on uric acid, with its source, its risks and the habits that lower it.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * Fructose is named as a source, which is why the advice begins with sweet drinks and the link
 * leads to the liver.
 */
export const otherKeyMarkersUricAcid: ArticleSource = {
  slug: 'other-key-markers-uric-acid',
  title: 'Markers to know: uric acid',
  published: '2024-08-15T16:58:59.482Z',
  date: '2023-10-13 00:00',
  uuid: 'af793c12-928f-48d4-b3c1-c2fc69a1f3b6',
  film: '87e8a454efe01601e3d01f3547c0770546667ef0eab7',
  hasPoster: true,
  text: `
## What it is

It is left over when the body breaks down some parts of food, and fructose.

## Why it matters

Much of it can cause gout, and it often goes with high blood pressure.

## What helps

Fewer sweet drinks, less beer and red meat, and enough water. [Read more](post:fructose-and-your-liver).
`,
};
