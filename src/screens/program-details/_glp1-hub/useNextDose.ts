import { useEffect, useMemo, useState } from 'react';

import { useGetUserCheckInConfiguration } from '@/data/check-ins/useCheckInConfigurations';
import type { GLP1AdherenceSummary } from '@/data/glp1/GLP1AdherenceSummary';
import { isGLP1ScheduleDueToday } from '@/data/glp1/glp1DoseSchedule';
import {
  buildLocalGLP1NextDose,
  getGLP1CompletedDoseDayRefreshDelay,
  getGLP1DoseProminenceBoundaryDelay,
  isGLP1NextDoseProminent,
} from '@/data/glp1/glp1NextDose';
import type { GLP1ProgramProfile } from '@/data/glp1/GLP1ProgramProfile';
import { invalidateGLP1AdherenceSummary } from '@/data/glp1/useGLP1AdherenceSummary';
import { isGLP1Medication } from '@/data/glp1/useGLP1SymptomContext';
import { useTimeout } from '@/lib/hooks/useTimeout';

/** A timer takes no more. By then the screen has been drawn again. */
const LONGEST_TIMER_MS = 2 ** 31 - 1;

/** The next dose: as the backend knows it, else as the schedule on this phone has it. */
export function useNextDose(summary?: GLP1AdherenceSummary, profile?: GLP1ProgramProfile) {
  const { data: configurations } = useGetUserCheckInConfiguration();
  const medication = configurations?.find(({ checkIn }) => isGLP1Medication(checkIn));
  const [now, setNow] = useState(Date.now);
  const nextDose = useMemo(() => {
    if (summary?.nextDose) return summary.nextDose;
    const medicationLabel = [profile?.medicationName, profile?.doseAmount].filter(Boolean).join(' ');
    const { checkIn, schedules } = medication ?? {};
    return buildLocalGLP1NextDose({ schedules, checkInId: checkIn?.id, medicationLabel, now });
  }, [medication, now, profile, summary]);

  const redraw = useTimeout();
  useEffect(() => {
    const boundary = getGLP1DoseProminenceBoundaryDelay(nextDose);
    const endOfDay = getGLP1CompletedDoseDayRefreshDelay(nextDose);
    const delay = boundary ?? endOfDay;
    if (!delay || delay > LONGEST_TIMER_MS) return redraw.clear();
    const callback = () => {
      if (endOfDay) invalidateGLP1AdherenceSummary();
      setNow(Date.now());
    };
    redraw.set({ callback, delay });
  }, [nextDose, redraw]);

  return {
    nextDose,
    isProminent: isGLP1NextDoseProminent(nextDose),
    isDoseDay: isGLP1ScheduleDueToday(medication?.schedules),
  };
}
