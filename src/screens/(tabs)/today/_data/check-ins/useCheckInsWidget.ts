/*
 * Joins the list's open state, its sheets and the thanks into one object for the widget. Sheets
 * report themselves into one list of names; an open sheet or a running celebration holds the list
 * open. Saves in the energy sheet come back through two callbacks, one that restarts the folding
 * countdown and one that asks for thanks, while the dose sheet is given just the first.
 */
import { useCallback, useEffect, useState } from 'react';

import { useGLP1DoseCheckInSheetState } from '@/components/glp1/useGLP1DoseCheckInSheetState';
import { useCheckInResponsesForClientDate } from '@/data/check-ins/useCheckInResponses';
import type { useCheckInsDataForProgramsSupportedTypes } from '@/data/check-ins/useCheckInsDataForProgramsSupportedTypes';

import { useBackendCompletionState } from './useBackendCompletionState';
import { useCheckInsCelebrationManager } from './useCheckInsCelebrationManager';
import { useCheckInsListWidgetStateHandler } from './useCheckInsListWidgetStateHandler';
import { useEnergyCheckInModalState } from './useEnergyCheckInModalState';
import { useGLP1DoseSheetRequests } from './useGLP1DoseSheetRequests';

const GLP1_DOSE_SHEET = 'glp1Dose';

/** The names of the sheets that lie over the list. */
function useOpenSheets() {
  const [openSheets, setOpenSheets] = useState<readonly string[]>([]);
  const onModalStateChange = useCallback(
    (id: string, isOpen: boolean) =>
      setOpenSheets((ids) => {
        // Returning the same array when nothing changes lets React skip the update, and keeps a
        // sheet that reports twice from being listed twice, which would leave it there after
        // closing.
        if (isOpen === ids.includes(id)) return ids;
        return isOpen ? [...ids, id] : ids.filter((other) => other !== id);
      }),
    [],
  );
  return { openSheets, onModalStateChange };
}

/** What the member does with today's check-ins: the open list, the sheets over it, and the thanks. */
export function useCheckInsWidget(
  today: string,
  { checkIns, isLoading, isLoadingError, now }: ReturnType<typeof useCheckInsDataForProgramsSupportedTypes>,
) {
  const { data: todayResponses } = useCheckInResponsesForClientDate(today);
  const { dailyRegimenComplete, totalDueCount } = useBackendCompletionState(today, checkIns, now);

  const { onModalStateChange, openSheets } = useOpenSheets();
  // Covers both sheets, so closing one while the other is open does not release the hold.
  const isCovered = openSheets.length > 0;
  // Lives here because the two hooks below need each other: the first takes the hold and gives
  // isExpanded, the second takes isExpanded and reports the celebration. The state carries that
  // report back into the next render.
  const [isCelebrating, setIsCelebrating] = useState(false);
  const { isExpanded, onUserCheckedIn, onUserToggledStateChange } = useCheckInsListWidgetStateHandler(
    isCovered || isCelebrating,
  );
  const { onCelebrationComplete, onUserCompletedCheckIn } = useCheckInsCelebrationManager({
    dailyRegimenComplete,
    selectedDate: today,
    isExpanded,
    isCovered,
    onChange: setIsCelebrating,
  });

  const energy = useEnergyCheckInModalState({
    openSheets,
    onModalStateChange,
    todayResponses,
    onUserCompletedCheckIn,
    onWidgetCheckInEvent: onUserCheckedIn,
  });
  const dose = useGLP1DoseCheckInSheetState({ todayResponses, onWidgetCheckInEvent: onUserCheckedIn });
  // A failed load counts as still loading. The request then stays pending, where an empty list
  // would have it logged as not found and cleared.
  useGLP1DoseSheetRequests({ checkIns, isLoading: isLoading || isLoadingError, onOpen: dose.openSheet });
  // The dose sheet keeps its own visibility, so it is copied into the shared list here; the energy
  // sheet writes to that list directly.
  useEffect(
    () => onModalStateChange(GLP1_DOSE_SHEET, dose.isSheetVisible),
    [dose.isSheetVisible, onModalStateChange],
  );

  return {
    todayResponses,
    totalDueCount,
    isExpanded,
    isCelebrating,
    energy,
    dose,
    onCelebrationComplete,
    onModalStateChange,
    onUserCheckedIn,
    onUserCompletedCheckIn,
    onUserToggledStateChange,
  };
}
