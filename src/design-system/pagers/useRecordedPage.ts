import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics';
import { useCallback } from 'react';

import { usePersistedNumber } from '@/lib/persisted-state/usePersistedNumber';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

/** Remembers the page that the member chose last. Until one is stored, resting on the default page is no choice. */
export function useRecordedPage(persistenceKey: string, defaultPage: number, analyticsEventName: string) {
  const [storedPage, setStoredPage] = usePersistedNumber(persistenceKey);
  const recordChoice = useCallback(
    (page: number) => {
      if (storedPage === null && page === defaultPage) return;
      if (storedPage === null) posthogCapture(`${analyticsEventName} - Non-default View Selected`);
      void impactAsync(ImpactFeedbackStyle.Light);
      posthogCapture(`${analyticsEventName} - Selected Page`, { selected: page });
      setStoredPage(page);
    },
    [analyticsEventName, defaultPage, setStoredPage, storedPage],
  );
  return { storedPage, recordChoice };
}
