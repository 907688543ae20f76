/*
 * Lists four ways to log a meal and tells what to do once the foods have been found.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * Needs review is quoted as the label on the meal, here and in the photo guide; both have to
 * follow if the app's wording changes.
 */
export const aiPoweredFoodLogging: ArticleSource = {
  slug: 'ai-powered-food-logging',
  title: 'Log a meal in seconds',
  published: '2025-02-26',
  film: '88c62548f02e150c35a9d768cd564f920fef4604018a',
  text: `
Press **+** and choose what is quickest right now:

- **Photo**: take a picture, and the foods are found for you.
- **Describe**: write or say what you ate, with amounts if you know them.
- **Barcode**: scan a package.
- **Search**: pick foods one by one.

A photo or description is analyzed in the background. Look it over when it says **Needs review**, and correct what is wrong: your numbers are only as good as your logs.
`,
};
