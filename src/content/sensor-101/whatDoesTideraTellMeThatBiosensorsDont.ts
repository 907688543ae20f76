import type { ArticleSource } from '@/content/writing/articlesOf';

export const whatDoesTideraTellMeThatBiosensorsDont: ArticleSource = {
  slug: 'what-does-tidera-tell-me-that-biosensors-dont',
  title: 'What does Tidera add to a sensor?',
  published: '2024-09-20',
  film: 'da76f757afe2a4dc7fd6ebc29e7a4b93efec516dd99b',
  text: `
A sensor tells **what** your glucose does. Tidera helps you see **why**.

- Meals, sleep, stress and exercise stand on the line
- Each meal gets a score that you can compare
- Habits and programs turn what you learn into small steps
`,
};
