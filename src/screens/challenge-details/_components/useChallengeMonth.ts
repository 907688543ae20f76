/*
 * Puts one challenge's results into the shared calendar store while the screen has focus, and sets
 * the mode back to day scores when focus is lost.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import type { Challenge } from '@/data/challenges/Challenge';
import { useCalendarStore } from '@/data/selected-day/useCalendarStore';

/** While the screen is on view, the month shows how the challenge went. */
export function useChallengeMonth({ dailyAdherenceByDay, endDate, startDate }: Challenge): void {
  useFocusEffect(
    useCallback(() => {
      // The actions are read through getState, so this hook does not subscribe to the store it
      // writes to.
      const { setChallengeAdherenceData, setChallengeDateRange, setMode } = useCalendarStore.getState();
      // Days without adherence are dropped, not counted as failed: of three days with null,
      // achieved true and achieved unset, two entries remain, true and false. A missing list
      // becomes an empty one, which replaces the data of an earlier challenge.
      setChallengeAdherenceData(
        dailyAdherenceByDay?.flatMap(({ adherence, dateKey }) =>
          adherence ? { date: dateKey, achieved: adherence.achieved === true } : [],
        ) ?? [],
      );
      setChallengeDateRange({ startDate, endDate });
      // The mode is switched last, once results and range belong to this challenge.
      setMode('challengeAdherence');
      // Runs on blur, on unmount and before the effect repeats for changed inputs. Only the mode
      // is reset; results and range stay in the store.
      return () => setMode('dayScore');
    }, [dailyAdherenceByDay, endDate, startDate]),
  );
}
