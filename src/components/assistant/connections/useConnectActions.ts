/*
 * Gives a connect screen two actions on the member's server URL: one puts it on the clipboard and
 * confirms that with a haptic and a toast, the other opens an address built from it. Both report
 * the press before the work starts, so a copy or an opening that fails is counted too.
 */
import { setStringAsync } from 'expo-clipboard';
import { notificationAsync, NotificationFeedbackType } from 'expo-haptics';
import { useMemo } from 'react';

import type { ConnectableAssistant } from '@/data/assistant/connectableAssistants';
import { Toast } from '@/design-system/toast/Toast';
import { logger } from '@/lib/instrumentation/logger';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { openUrl } from '@/platform/openUrl';

/** From where the member connects an assistant. */
export type ConnectSource = 'onboarding' | 'settings';

/** Copies the member's link, and opens the assistant that it is for. Without a link both do nothing. */
export function useConnectActions(serverUrl: string | undefined, source: ConnectSource) {
  return useMemo(
    () => ({
      async copyLink({ kind }: ConnectableAssistant): Promise<void> {
        if (!serverUrl) return;
        posthogCapture('Settings - AI Assistants - Copy link pressed', { assistant: kind, source });
        // A failed copy rejects to the caller and shows no toast, whereas openAssistant catches
        // and logs its failures.
        await setStringAsync(serverUrl);
        void notificationAsync(NotificationFeedbackType.Success);
        Toast.show({
          text1: 'Tidera link copied',
          text2: serverUrl.replace(/^https:\/\//, ''),
        });
      },
      async openAssistant({ kind, buildOpenUrl }: ConnectableAssistant): Promise<void> {
        if (!serverUrl) return;
        posthogCapture('Settings - AI Assistants - Open assistant pressed', { assistant: kind, source });
        try {
          // An assistant without buildOpenUrl opens nothing, though its press has been reported.
          if (buildOpenUrl) await openUrl(buildOpenUrl(serverUrl));
        } catch (error) {
          logger.warn('[useConnectActions] could not open assistant', { assistant: kind, error });
        }
      },
    }),
    [serverUrl, source],
  );
}
