/*
 * Keeps one switch under a fixed storage key, on by default, and reports its changes to PostHog.
 */
import { useCallback } from 'react';

import { usePersistedBoolean } from '@/lib/persisted-state/usePersistedBoolean';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

/** Whether the member wants to hear of new features. */
export function useWhatsNewNotificationsEnabledPersisted() {
  const [isEnabled, setIsEnabled] = usePersistedBoolean('@whatsNewNotificationsEnabled', true);
  const toggle = useCallback(
    (enabled: boolean) => {
      // Captured with the new value before that is stored, also when it equals the old one.
      posthogCapture('[whats_new_notification] toggle notifications', { enabled });
      setIsEnabled(enabled);
    },
    [setIsEnabled],
  );
  return [isEnabled, toggle] as const;
}
