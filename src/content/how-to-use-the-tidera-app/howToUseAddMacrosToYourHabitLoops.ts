import type { ArticleSource } from '@/content/writing/articlesOf';

export const howToUseAddMacrosToYourHabitLoops: ArticleSource = {
  slug: 'how-to-use-add-macros-to-your-habit-loops',
  title: 'Make protein or fiber a habit loop',
  published: '2024-02-21',
  film: 'b0db91f3f0823dac753ed7220a38f4f9272aa8cd8540',
  hasPoster: true,
  featureFlag: 'mobile_macros_logging_release_20240220',
  text: `
1. Open **Habits** on Today and press the menu.
2. Choose **Edit habits**.
3. Pick a macro, such as protein or fiber, and set its target.
4. Press **Save**.

The ring fills with each meal that you log.

[Tell us what you think of it](short:feedback).
`,
};
