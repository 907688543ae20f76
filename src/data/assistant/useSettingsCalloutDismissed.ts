import { useCallback } from 'react';

import { useUserValue } from '@/data/user/useUserValue';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

const SHOWING = { dismissed: false };

/** Whether the member has seen the hint at the assistant's settings, on whichever phone. */
export function useSettingsCalloutDismissed() {
  const [{ dismissed }, store] = useUserValue('ai_coach_settings_callout_dismissed_mobile', SHOWING);
  const dismissCallout = useCallback(() => {
    store({ dismissed: true });
    posthogCapture('Tidera Guide - Settings Callout Dismissed');
  }, [store]);
  return { isDismissed: dismissed, dismissCallout };
}
