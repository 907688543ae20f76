/*
 * Sets out what the app adds to the bare readings of a sensor, as one contrasting line and a list
 * of three points: events on the line, meal scores, and habits with programs.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const whatDoesTideraTellMeThatBiosensorsDont: ArticleSource = {
  slug: 'what-does-tidera-tell-me-that-biosensors-dont',
  uuid: '7b326e6c-fcac-47b4-9263-bf47b825c6a8',
  title: 'What does Tidera add to a sensor?',
  published: '2026-01-14T22:16:51.687Z',
  date: '2024-09-20 00:00',
  film: 'da76f757afe2a4dc7fd6ebc29e7a4b93efec516dd99b',
  text: `
A sensor tells what your glucose does. Tidera helps you see why.

- Meals, sleep, stress and exercise stand on the line
- Each meal gets a score that you can compare
- Habits and programs turn what you learn into small steps
`,
};
