import type { ArticleSource } from '@/content/writing/articlesOf';

export const howToEnsureYourTideraAccountIsConnectedToAppleHealthOrGoogleFit: ArticleSource = {
  slug: 'how-to-ensure-your-tidera-account-is-connected-to-apple-health-or-google-fit',
  title: "Connect your phone's health app",
  published: '2023-10-03',
  film: 'd7e574d84138b195575b50725b50a2464291294626a0',
  hasPoster: true,
  text: `
Under **More**, open **Settings**, then **Health Data Import**, and allow what you would like to see beside your glucose: steps, sleep, workouts, heart rate and weight. You can change it at any time in your phone's settings.
`,
};
