/*
 * Sorts sensor trouble into two cases: a failed sensor goes to its maker, while readings missing
 * in the app alone call for connecting again. The menu path also stands in the article on
 * connecting.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const howToReportAnIssueWithStelo: ArticleSource = {
  slug: 'how-to-report-an-issue-with-stelo',
  uuid: 'effd35ae-09f0-4a4e-908c-db3ad39ad610',
  title: 'Report a problem with your sensor',
  published: '2026-05-18T22:30:31.191Z',
  date: '2025-08-12 00:00',
  screens: ['SENSOR-MENU'],
  text: `
Has it come off, ended early or stopped sending? The sensor's maker replaces it. Have the serial number from its box ready.

Is the sensor fine, and readings are missing in Tidera only? Open **More**, then **Devices**, and connect it again. If this does not help, write to us under **More**, **Help**.
`,
};
