/*
 * Walks the reader through connecting a sensor that already runs in its maker's app; the quoted
 * menu and button names must match the app's labels, or the steps lead nowhere.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * Unlike its neighbours in this folder, this record has no uuid or date, and its published value
 * is a bare day.
 */
export const howToConnectSteloToTidera: ArticleSource = {
  slug: 'how-to-connect-stelo-to-tidera',
  title: 'Connect Stelo',
  published: '2024-09-20',
  screens: ['SENSOR-MENU'],
  film: '81b9ff82f780fd58e87a9292938fd4ca723f82633e16',
  text: `
1. Set up the sensor in the Stelo app first.
2. In Tidera, open **More**, then **Devices**.
3. Press **Connect**, or **Manage** if you have another sensor, and choose Stelo.
4. Press **Continue**, and sign in with the account that you use in the Stelo app. To do it later, come back and press **Connect Dexcom account**.

Your readings appear on Today. Depending on the connection they can arrive up to three hours late.
`,
};
