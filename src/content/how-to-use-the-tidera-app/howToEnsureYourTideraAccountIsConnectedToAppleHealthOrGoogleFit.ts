/*
 * Guides members through linking the phone's health app, and then through fetching older data.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * Two paths are given because the connect button is gone once permission was asked for; after that
 * the phone's settings are the way in. Nearly the same passage stands in the guide to tracking
 * sleep without a watch.
 */
export const howToEnsureYourTideraAccountIsConnectedToAppleHealthOrGoogleFit: ArticleSource = {
  slug: 'how-to-ensure-your-tidera-account-is-connected-to-apple-health-or-google-fit',
  title: "Connect your phone's health app",
  published: '2023-10-03',
  film: 'd7e574d84138b195575b50725b50a2464291294626a0',
  hasPoster: true,
  text: `
On Today, press **Connect to Health Connect** above the tabs, and allow what you would like to see beside your glucose: steps, sleep, workouts, heart rate and weight. If it is not there, you have been asked already: look in your phone's settings, in Health Connect under "App permissions", what Tidera may read.

To fetch the months before, open **More**, then **Settings**, then **Health Data Import**. You can change what you share at any time in your phone's settings.
`,
};
