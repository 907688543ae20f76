import { useEffect, useMemo, useState } from 'react';

import type { GLP1AdherenceSummary } from '@/data/glp1/GLP1AdherenceSummary';
import { isGLP1ScheduleDueToday } from '@/data/glp1/glp1DoseSchedule';
import {
  buildLocalGLP1NextDose,
  getGLP1CompletedDoseDayRefreshDelay,
  getGLP1DoseProminenceBoundaryDelay,
  isGLP1NextDoseProminent,
} from '@/data/glp1/glp1NextDose';
import type { GLP1ProgramProfile } from '@/data/glp1/GLP1ProgramProfile';
import { isKeptOvernight } from '@/data/glp1/isKeptOvernight';
import { withoutOtherOption } from '@/data/glp1/treatmentStates';
import { invalidateGLP1AdherenceSummary } from '@/data/glp1/useGLP1AdherenceSummary';
import { useTodaysDose } from '@/data/glp1/useTodaysDose';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { useDoOnAppForegrounded } from '@/lib/hooks/useDoOnAppForegrounded';
import { useTimeout } from '@/lib/hooks/useTimeout';

/** A timer takes no more. By then the screen has been drawn again. */
const LONGEST_TIMER_MS = 2 ** 31 - 1;

/** The next dose: as the backend knows it, else as the schedule on this phone has it. */
export function useNextDose(today: string, summary?: GLP1AdherenceSummary, profile?: GLP1ProgramProfile) {
  // A summary that was kept overnight can tell of a dose that is over, unless its day is still to come. One of today
  // names it as long as it is due.
  const next = summary?.nextDose;
  const told = next && (!isKeptOvernight(summary, today) || next.scheduledDate > today) ? next : null;
  const doseDay = told && told.scheduledDate < today ? told.scheduledDate : today;
  const { checkInId, isKnown, isLogged, isTaken, schedules } = useTodaysDose(doseDay);
  const [now, setNow] = useState(Date.now);
  useDoOnAppForegrounded(() => setNow(Date.now()));
  const nextDose = useMemo(() => {
    const medicationLabel = [profile?.medicationName, profile?.doseAmount].filter(Boolean).join(' ');
    const next =
      told ?? (isKnown ? buildLocalGLP1NextDose({ schedules, checkInId, medicationLabel, now }) : null);
    const dose = next && { ...next, medicationLabel: withoutOtherOption(next.medicationLabel) };
    if (dose?.scheduledDate !== doseDay || !isLogged) return dose;
    // One on hold is over, too. The backend tells which comes next.
    return isTaken ? { ...dose, status: 'completed' } : null;
  }, [checkInId, doseDay, isKnown, isLogged, isTaken, now, profile, schedules, told]);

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
    isDoseDay: isGLP1ScheduleDueToday(schedules, parseDate(today)),
  };
}
