/*
 * An entry page for macros: mostly a list of links to the guides that do the explaining.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * Each story: link is made of the section name and the slug of an article, so renaming either
 * breaks it unnoticed by the compiler. Three entries share one target, because photo, own words
 * and package are covered in the same guide.
 */
export const howToUseMacroTrackingOverview: ArticleSource = {
  slug: 'how-to-use-macro-tracking-overview',
  title: 'Track your macros',
  published: '2024-02-21',
  featureFlag: 'mobile_macros_logging_release_20240220',
  text: `
Protein, fat, carbs and fiber say more about a meal than its calories.

**Start here**

- [Make protein or fiber a habit loop](story:how-to-use-the-tidera-app/how-to-use-add-macros-to-your-habit-loops)
- [Log a meal by photo](story:how-to-use-the-tidera-app/how-to-use-how-to-add-logs)
- [Log a meal in your own words](story:how-to-use-the-tidera-app/how-to-use-how-to-add-logs)
- [Scan a package](story:how-to-use-the-tidera-app/how-to-use-how-to-add-logs)
- [Change or delete a log](story:how-to-use-the-tidera-app/how-to-use-how-to-edit-and-delete-logs)
- [See your macros](story:how-to-use-the-tidera-app/how-to-use-how-to-view-macros)

[Tell us what you think of it](short:feedback).
`,
};
