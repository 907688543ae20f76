import { useCallback, useRef, useState } from 'react';

import type { CheckInResponse } from '@/data/check-ins/CheckInResponse';
import type { ConfiguredCheckIn } from '@/data/check-ins/ConfiguredCheckIn';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

interface OpenOptions {
  /** The answers of the dose's day, when that is not today. */
  responses?: readonly CheckInResponse[];
  /** The moment for which the answer counts. */
  responseTimestamp?: number;
  /** The earlier "yyyy-MM-dd" day whose dose is answered. */
  retrospectiveDate?: string;
}

interface Opened extends OpenOptions {
  checkIn: ConfiguredCheckIn;
}

interface Host {
  todayResponses: readonly CheckInResponse[];
  onWidgetCheckInEvent: () => void;
}

/** Which dose the sheet asks for, for the place that holds the sheet. */
export function useGLP1DoseCheckInSheetState({ todayResponses, onWidgetCheckInEvent }: Host) {
  // What was opened outlives the closing: the sheet keeps its content while it slides away.
  const [opened, setOpened] = useState<Opened | null>(null);
  const [isSheetVisible, setIsSheetVisible] = useState(false);
  const isVisibleNow = useRef(false);
  const show = useCallback((isVisible: boolean) => {
    isVisibleNow.current = isVisible;
    setIsSheetVisible(isVisible);
  }, []);

  const openSheet = useCallback(
    (checkIn: ConfiguredCheckIn, options?: OpenOptions) => {
      setOpened({ checkIn, ...options });
      show(true);
      const { checkInId, isComplete, scheduledCheckInId, subType, title } = checkIn;
      posthogCapture('Check Ins - GLP-1 Medication List Item Pressed', {
        checkInId,
        scheduledCheckInId,
        isAlreadyCompleted: isComplete,
        isRetrospective: !!options,
        title,
        subType,
      });
    },
    [show],
  );
  const closeSheet = useCallback(() => show(false), [show]);
  const onSheetClosed = useCallback(() => {
    if (!isVisibleNow.current) setOpened(null);
  }, []);

  return {
    isSheetVisible,
    selectedCheckIn: opened?.checkIn ?? null,
    todayResponses: opened?.responses ?? todayResponses,
    responseTimestamp: opened?.responseTimestamp ?? null,
    retrospectiveDate: opened?.retrospectiveDate ?? null,
    onWidgetCheckInEvent,
    openSheet,
    closeSheet,
    onSheetClosed,
  };
}
