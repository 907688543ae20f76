/*
 * Shows how nights recorded by a phone app reach this app through the phone's health app.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The steps depend on their order: a night must be recorded and shared before there is anything to
 * read, and reading must be allowed before earlier nights can be imported.
 */
export const howToImportSleepFromIphoneWithoutASleepTrackingDevice: ArticleSource = {
  slug: 'how-to-import-sleep-from-iphone-without-a-sleep-tracking-device',
  title: 'Track sleep without a watch',
  published: '2023-10-30',
  screens: ['MY-DATA-SLEEP_DURATION'],
  film: '713ce0dedf75e5b682fbf679d325669359d433d0a547',
  hasPoster: true,
  text: `
An app on your phone can record your nights.

1. Install a sleep app that shares its data with your phone's health app, and let it record a night.
2. On Today, press **Connect to Health Connect** above the tabs, and allow Tidera to read your sleep. If it is not there, you have been asked already: look in your phone's settings, in Health Connect under "App permissions", what Tidera may read.
3. To see earlier nights too, open **More**, then **Settings**, then **Health Data Import**.

Such an app guesses from sounds and movement. A watch or ring is more exact.
`,
};
