import type { ArticleSource } from '@/content/writing/articlesOf';

export const whatsNewNewMacroLogging: ArticleSource = {
  slug: 'whats-new-new-macro-logging',
  title: 'Log foods with their macros',
  published: '2024-02-21',
  film: 'dd193d4e869da18f2d6e9b9c0be751cf2fe334f086b2',
  text: `
Search foods or scan packages, and their macros are added up for you.
`,
};
