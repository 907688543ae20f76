/*
 * Supplies the article that explains why fructose hardly shows on a glucose sensor and why the
 * amount still counts.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The closing link shares its target, fructose-and-your-liver, with the article on uric acid, so a
 * change to that slug has to reach both texts.
 */
export const fructoseExplained: ArticleSource = {
  slug: 'fructose-explained',
  title: 'Fructose explained',
  published: '2024-08-07T03:10:40.564Z',
  date: '2023-06-30 00:00',
  uuid: '92a007bd-21df-4c61-8e11-9ab45fb9e16c',
  film: '2b323e8f286d4be51a089f822e3e116ac8c7dbde37df',
  hasPoster: true,
  text: `
Fructose is the sugar of fruit. Half of table sugar is fructose too.

## Why your sensor does not see it

It hardly raises glucose, since the liver takes it up first. In large amounts the liver turns it into fat.

## What matters

- **Whole fruit** is fine for nearly everyone: fiber slows it, and it fills you up.
- **Sweet drinks and syrups** bring much at once. [Read more](post:fructose-and-your-liver).
`,
};
