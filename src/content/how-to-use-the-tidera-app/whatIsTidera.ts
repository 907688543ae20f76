/*
 * Introduces the app by its main parts, from the day's glucose to the care team.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * A sensor is optional here, as in the article on sensors and lab tests; the two should keep
 * saying the same.
 */
export const whatIsTidera: ArticleSource = {
  slug: 'what-is-tidera',
  title: 'What Tidera does',
  published: '2023-10-03',
  film: '9b3b6d190f8603025843600913199aa19f0f8673afb0',
  text: `
Your body answers food, sleep, stress and movement in its own way. Tidera shows you how.

Wear a glucose sensor, or start without one.

- **Today**: your glucose with all that happened
- **Meal scores**: what each meal did to you
- **Habits and programs**: small steps that you can keep
- **My Data**: how it all develops, with your lab results
- **Assistant and care team**: answers to your questions
`,
};
