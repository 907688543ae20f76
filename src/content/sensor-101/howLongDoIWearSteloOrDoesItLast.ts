/*
 * States how long a sensor runs: 15 days and 12 further hours for the change, so 372 hours at the
 * most, and what to do if it ends sooner.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const howLongDoIWearSteloOrDoesItLast: ArticleSource = {
  slug: 'how-long-do-i-wear-stelo-or-does-it-last',
  uuid: '4803e9e0-ddc9-43e5-abfd-3f7a1beb0256',
  title: 'How long does a Stelo last?',
  published: '2026-01-14T22:18:46.539Z',
  date: '2024-09-20 00:00',
  film: '33aa2f8cdd3ba8f8bc2fff1e6d6c6159cd228cfa11f8',
  text: `
Up to 15 days, with 12 more hours to change it.

Some sensors end earlier. Report that to the maker, who can replace it.
`,
};
