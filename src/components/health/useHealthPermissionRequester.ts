/*
 * Wraps the request for health access so that callers can simply await it. The outcome goes to the
 * health store, while an error ends in a report and a toast instead of reaching the caller.
 */
import { useCallback } from 'react';

import { DevicePlatform } from '@/constants/DevicePlatform';
import { useHealth } from '@/data/health/useHealth';
import { useRequestHealthPermissions } from '@/data/health/useRequestHealthPermissions';
import { Toast } from '@/design-system/toast/Toast';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { openUrl } from '@/platform/openUrl';

const HEALTH_CONNECT_IN_STORE = 'market://details?id=com.google.android.apps.healthdata';

function tellFailure(error: unknown): void {
  // The comparison is exact. Any other message, or a thrown value that is not an Error, gives the
  // plain toast without the offer to install.
  const isMissing = error instanceof Error && error.message === 'Service not available';
  Toast.show({
    type: 'error',
    text1: `Error connecting to ${DevicePlatform.getDeviceHealthAppName()}`,
    ...(isMissing && {
      text2: 'The Health Connect app is not installed. Tap here to install it.',
      onPress: () => void openUrl(HEALTH_CONNECT_IN_STORE),
    }),
  });
}

/** Gives the function that asks for access to the health store. It tells the member of a failure, and never rejects. */
export function useHealthPermissionRequester(): () => Promise<void> {
  const request = useRequestHealthPermissions();
  return useCallback(async () => {
    try {
      const { success } = await request();
      // A refusal is not an error: false is stored and no toast appears. If the request throws,
      // this line is skipped and the stored value stays as it was.
      await useHealth.getState().setHealthPermissionsGiven(success);
    } catch (error) {
      // JavaScript can throw any value, but only real Errors are reported. The member sees the
      // toast either way.
      if (error instanceof Error) sendErrorReport(error, 'requestPermissionsNew');
      tellFailure(error);
    }
  }, [request]);
}
