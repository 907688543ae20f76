/*
 * Asks the device whether it can open the page before opening it; if it cannot, nothing happens. A
 * failure in either step is reported instead of thrown.
 */
import { canOpenURL } from 'expo-linking';

import { API_URL } from '@/constants/environment';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { openUrl } from '@/platform/openUrl';

const PAGE = `${API_URL}/home/forgot-password`;

/** Opens the web app's page outside the app. */
export async function openPasswordReset(): Promise<void> {
  try {
    if (await canOpenURL(PAGE)) await openUrl(PAGE);
  } catch (error) {
    sendErrorReport(error, 'openPasswordReset');
  }
}
