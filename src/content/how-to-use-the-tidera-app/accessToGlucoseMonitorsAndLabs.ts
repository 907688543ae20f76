/*
 * Introduces two sources of body data, sensors and lab tests, and says that neither is required.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The path from More to Devices is also given in the article on getting a sensor, so a moved menu
 * changes both.
 */
export const accessToGlucoseMonitorsAndLabs: ArticleSource = {
  slug: 'access-to-glucose-monitors-and-labs',
  title: 'Sensors and lab tests',
  published: '2024-09-20',
  film: '0cccffa59b9b7595d8939c9a7a96aca59a586897609e',
  text: `
**A glucose sensor** shows what each meal, night and workout does to you. Under **More**, open **Devices** to connect yours.

**Lab tests** show what a sensor cannot see: cholesterol, inflammation, vitamins and more. Your results appear under My Data, each with its range and how it has changed.

You can use the app without either. Log your meals and habits, and add a sensor later.
`,
};
