import { useCallback, useState } from 'react';

import type { CheckInResponse } from '@/data/check-ins/CheckInResponse';
import type { ConfiguredCheckIn } from '@/data/check-ins/ConfiguredCheckIn';
import { useOpening } from '@/lib/hooks/useOpening';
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
  const { close, isOpen, open, opened } = useOpening<Opened>();
  // The sheet keeps its content while it slides away.
  const [shown, setShown] = useState(opened);
  if (opened && opened !== shown) setShown(opened);

  const openSheet = useCallback(
    (checkIn: ConfiguredCheckIn, options?: OpenOptions) => {
      open({ checkIn, ...options });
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
    [open],
  );
  return {
    isSheetVisible: isOpen,
    selectedCheckIn: shown?.checkIn ?? null,
    todayResponses: shown?.responses ?? todayResponses,
    responseTimestamp: shown?.responseTimestamp ?? null,
    retrospectiveDate: shown?.retrospectiveDate ?? null,
    onWidgetCheckInEvent,
    openSheet,
    /** A late answer of an earlier opening closes nothing. */
    closeSheet: close,
    onSheetClosed: () => !isOpen && setShown(undefined),
  };
}
