/*
 * Finds the dose check-in of a day, together with the answers already given, and opens the dose
 * sheet on it. logDose guards and reports, the inner open loads and decides how the sheet is
 * opened. The caller draws the returned sheet.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useGLP1DoseCheckInSheetState } from '@/components/glp1/useGLP1DoseCheckInSheetState';
import { SUPPORTED_CHECK_IN_TYPES } from '@/data/check-ins/checkInKinds';
import { getCheckInsForUserQuery } from '@/data/check-ins/getCheckInsForUserQuery';
import { fetchResponses, useCheckInResponsesForClientDate } from '@/data/check-ins/useCheckInResponses';
import { isGLP1Medication } from '@/data/glp1/useGLP1SymptomContext';
import { Toast } from '@/design-system/toast/Toast';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';
import { logger } from '@/lib/instrumentation/logger';

const NOT_FOUND = { type: 'error', text1: 'This dose could not be loaded. Please try again.' } as const;

/** Opens the dose sheet for the dose of a "yyyy-MM-dd" day: the screen's today or an earlier one. */
export function useDoseLogging(today: string, onLogged: () => void) {
  const { data: todayResponses } = useCheckInResponsesForClientDate(today);
  const sheet = useGLP1DoseCheckInSheetState({ todayResponses, onWidgetCheckInEvent: onLogged });
  const [isOpening, setIsOpening] = useState(false);
  const { isFocused } = useNavigation();

  async function open(date: string) {
    // An answer that the dose may have is changed, not given twice.
    const [days, responses] = await Promise.all([
      getCheckInsForUserQuery({ clientDates: [date], supportedTypes: SUPPORTED_CHECK_IN_TYPES }),
      fetchResponses([date], SUPPORTED_CHECK_IN_TYPES),
    ]);
    const checkIn = days.flatMap(({ checkIns }) => checkIns).find(isGLP1Medication);
    // Caught in logDose, so a day without a dose ends in the same message as a failed request.
    if (!checkIn) throw new Error('No dose on that day');
    // Whoever has gone on meanwhile is not asked there.
    if (!isFocused()) return;
    // Compared with the phone's date, not the screen's: after midnight a screen left open on the
    // 18th still has the 18th as today, and its dose is over.
    const isOver = date !== getTodaysDateFormatted();
    // The sheet already has the responses of the screen's today. In any other case it gets those
    // just fetched, and the day as retrospectiveDate only if that day is not the phone's own.
    if (date === today && !isOver) sheet.openSheet(checkIn);
    else sheet.openSheet(checkIn, { responses, retrospectiveDate: isOver ? date : undefined });
  }
  async function logDose(date: string) {
    if (isOpening) return;
    setIsOpening(true);
    try {
      await open(date);
    } catch (error) {
      logger.warn('[GLP1ProgramHub] Failed to open a dose', { error: String(error) });
      Toast.show(NOT_FOUND);
    }
    // Reached after a failure as well, since the catch does not throw again, so the member can try
    // once more.
    setIsOpening(false);
  }
  return { sheet, logDose: (date: string) => void logDose(date) };
}
