/*
 * Steps for choosing protein or fiber as a habit loop and setting its target.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * Step 3 comes before step 4 because a fourth loop has no place until one is freed. The feature
 * flag is the same string as in the macro overview, which links here by this slug.
 */
export const howToUseAddMacrosToYourHabitLoops: ArticleSource = {
  slug: 'how-to-use-add-macros-to-your-habit-loops',
  title: 'Make protein or fiber a habit loop',
  published: '2024-02-21',
  film: 'b0db91f3f0823dac753ed7220a38f4f9272aa8cd8540',
  hasPoster: true,
  featureFlag: 'mobile_macros_logging_release_20240220',
  text: `
1. On Today, open **My Program** and press **Settings**.
2. Press **Habit Loops**.
3. Three loops are the most. If you have three, press **Selected** on one of them to free its place.
4. Press **Total protein** or **Total fiber**, set its target, and press **Add Habit Loop**.
5. Press **Save**.

The ring fills with each meal that you log.

[Tell us what you think of it](short:feedback).
`,
};
