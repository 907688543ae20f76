import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import type { ConfiguredCheckIn } from '@/data/check-ins/ConfiguredCheckIn';
import { useGLP1DoseSheetRequestStore } from '@/data/glp1/useGLP1DoseSheetRequestStore';
import { isGLP1Medication } from '@/data/glp1/useGLP1SymptomContext';
import { logger } from '@/lib/instrumentation/logger';

interface Listed {
  checkIns: readonly ConfiguredCheckIn[];
  isLoading: boolean;
  onOpen: (checkIn: ConfiguredCheckIn) => void;
}

/** Opens the dose sheet for who has asked for it, as soon as today's check-ins are there. */
export function useGLP1DoseSheetRequests({ checkIns, isLoading, onOpen }: Listed): void {
  const { clearRequest, pendingRequest } = useGLP1DoseSheetRequestStore();
  const { isFocused } = useNavigation();
  useEffect(() => {
    if (!pendingRequest || isLoading) return;
    const checkIn = checkIns.find(isGLP1Medication);
    if (checkIn) {
      // Whoever has gone on meanwhile is not asked there.
      if (isFocused()) onOpen(checkIn);
    } else
      logger.warn('[CheckInsListWidget] GLP-1 dose sheet requested but check-in not found in loaded list', {
        checkInCount: checkIns.length,
      });
    clearRequest();
  }, [checkIns, clearRequest, isFocused, isLoading, onOpen, pendingRequest]);
}
