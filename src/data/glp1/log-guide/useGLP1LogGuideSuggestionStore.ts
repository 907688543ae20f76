/*
 * Keeps the one suggestion that waits to be presented, and builds the food suggestions that go
 * into it. A newer one replaces the waiting one and `consume` empties the place, so there is no
 * queue. For an edited meal, `glp1GuidePreviousMacros` tells how much of it the day's values
 * contain already.
 */
import { getClientDate, getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';
import { createMemberStore } from '@/lib/memberStore';

import type { GLP1GuideHabit } from './glp1GuideHabits';
import type { GLP1LogGuideSuggestion, MealPeriod } from './GLP1LogGuideSuggestion';

interface SuggestionStore {
  pending: GLP1LogGuideSuggestion | null;
  /** Takes the place of one that has not been presented. */
  enqueue: (suggestion: GLP1LogGuideSuggestion) => void;
  consume: () => void;
}

export const useGLP1LogGuideSuggestionStore = createMemberStore<SuggestionStore>(
  'glp1LogGuideSuggestion',
  (set) => ({
    pending: null,
    enqueue: (pending) => set({ pending }),
    consume: () => set({ pending: null }),
  }),
);

/**
 * Goes through `getState` instead of the hook, so it can be called outside rendering, as after a
 * save.
 */
export const enqueueGLP1LogGuideSuggestion = (suggestion: GLP1LogGuideSuggestion): void =>
  useGLP1LogGuideSuggestionStore.getState().enqueue(suggestion);

/**
 * Uses the phone's local hour. Each limit belongs to the later period: 10:59 is breakfast and
 * 11:00 is lunch. Snack spans midnight, from 21:00 to 04:59.
 */
export function mealPeriodForTimestamp(timestamp: number): MealPeriod {
  const hour = new Date(timestamp).getHours();
  if (hour < 5 || hour >= 21) return 'snack';
  if (hour < 11) return 'breakfast';
  return hour < 15 ? 'lunch' : 'dinner';
}

/**
 * `isToday` is settled when the log is enqueued and does not change if the suggestion is read
 * after midnight.
 */
const whenEaten = (logTimestamp: number) => ({
  mealPeriod: mealPeriodForTimestamp(logTimestamp),
  isToday: getClientDate(logTimestamp) === getTodaysDateFormatted(),
});

interface DetailedFoodLog {
  logTimestamp: number;
  loggedProteinGrams: number;
  loggedFiberGrams: number;
  previousProteinGrams: number;
  previousFiberGrams: number;
  /**
   * These should be the day's values from before the save: the previous grams are subtracted from
   * them and the logged ones added, so values that hold the new meal already would count it twice.
   */
  habits: GLP1GuideHabit[];
}

/** After a meal whose foods are known. */
export const enqueueDetailedGLP1FoodLog = ({ logTimestamp, ...rest }: DetailedFoodLog): void =>
  enqueueGLP1LogGuideSuggestion({
    kind: 'food',
    macrosPending: false,
    ...whenEaten(logTimestamp),
    ...rest,
  });

/** After a meal whose foods the backend has still to find. */
export const enqueuePendingGLP1FoodLog = (logTimestamp: number, habits: GLP1GuideHabit[]): void =>
  enqueueGLP1LogGuideSuggestion({
    kind: 'food',
    macrosPending: true,
    ...whenEaten(logTimestamp),
    loggedProteinGrams: 0,
    loggedFiberGrams: 0,
    previousProteinGrams: 0,
    previousFiberGrams: 0,
    habits,
  });

interface ChangedLog {
  originalTimestamp?: number | null;
  logTimestamp: number;
  originalProteinGrams?: number | null;
  originalFiberGrams?: number | null;
}

/** What the day's values hold of a log already. One that comes from another day brings nothing along. */
export function glp1GuidePreviousMacros({
  originalTimestamp,
  logTimestamp,
  originalProteinGrams,
  originalFiberGrams,
}: ChangedLog): { proteinGrams: number; fiberGrams: number } {
  // Without an original timestamp, as for a new log, both amounts are 0.
  const isSameDay = !!originalTimestamp && getClientDate(originalTimestamp) === getClientDate(logTimestamp);
  return {
    proteinGrams: isSameDay ? originalProteinGrams || 0 : 0,
    fiberGrams: isSameDay ? originalFiberGrams || 0 : 0,
  };
}
