/*
 * Explains why waking glucose depends on sleep times.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * Without them the start of the day is a guess, and the waking figure rests on that guess.
 */
export const wakingGlucoseAndHowToImportSleepData: ArticleSource = {
  slug: 'waking-glucose-and-how-to-import-sleep-data',
  title: 'Waking glucose needs your sleep',
  published: '2023-10-30',
  film: '246d669ef5c8826b7ab3e781600101851385e919d749',
  text: `
To know when you woke up, the app needs your sleep times. Connect your phone's health app and allow it to share sleep.

Without sleep data it can only guess when your day began.
`,
};
