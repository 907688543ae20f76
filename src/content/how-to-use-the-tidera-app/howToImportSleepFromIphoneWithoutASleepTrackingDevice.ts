import type { ArticleSource } from '@/content/writing/articlesOf';

export const howToImportSleepFromIphoneWithoutASleepTrackingDevice: ArticleSource = {
  slug: 'how-to-import-sleep-from-iphone-without-a-sleep-tracking-device',
  title: 'Track sleep without a watch',
  published: '2023-10-30',
  screens: ['MY-DATA-SLEEP_DURATION'],
  film: '713ce0dedf75e5b682fbf679d325669359d433d0a547',
  hasPoster: true,
  text: `
Your phone can estimate your time in bed.

1. Open your phone's health app and choose **Sleep**.
2. Set up a schedule with your usual times.
3. Allow Tidera to read sleep data.

The estimate has no sleep stages. A watch or ring adds them.
`,
};
