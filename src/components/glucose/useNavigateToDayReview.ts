/*
 * Binds a source label to a callback that records an analytics event and then opens the review
 * screen for the day it is given.
 */
import { useCallback } from 'react';

import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { useInstrumentedNavigation } from '@/navigation/core/useInstrumentedNavigation';

/** Opens the review of a "yyyy-MM-dd" day. */
export function useNavigateToDayReview(source: string) {
  const navigation = useInstrumentedNavigation();
  return useCallback(
    (date: string, cardType?: string) => {
      // Both sides are day strings, so a date in another format never counts as today and is
      // reported as 'past' unless cardType is given.
      const isToday = date === getTodaysDateFormatted();
      posthogCapture('Day Review - opened', {
        source,
        date,
        isToday,
        cardType: cardType ?? (isToday ? 'today' : 'past'),
      });
      navigation.navigate('DayReview', { date });
    },
    [navigation, source],
  );
}
