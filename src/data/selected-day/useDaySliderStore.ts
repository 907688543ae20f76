import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import isEqual from 'fast-deep-equal';

import type { ScoredDay } from '@/data/dayStats/dayScoreStreaks';
import { getTodaysDateFormatted, parseDate } from '@/lib/dateHelper/formatDate';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';
import { createMemberStore } from '@/lib/memberStore';

import { type DayStatsMap, getSliderDays } from './getSliderDays';
import { getRememberedScores, rememberScores } from './rememberedScores';
import type { SliderDay } from './SliderDay';

/** The strip begins with the Sunday four weeks before this week's, and grows by as many days. */
const BASE_NUMBER_OF_DAYS = 28 + new Date().getDay();
const NOTHING_PENDING = -1;

interface DaySliderState {
  /** How many days before today the strip reaches. */
  numberOfDays: number;
  dayStatsMap: DayStatsMap;
  todaysDate: string;
  /** The day that all of Today shows. */
  selectedDay: string;
  /** Where in `sliderDays` the strip must scroll to, or -1. */
  indexToNavigate: number;
  /** Newest first, without a gap. A day keeps its object while its content is equal. */
  sliderDays: SliderDay[];
  derived: { readonly earliestDay: string };
  setTodaysDate: (day: string) => void;
  /** Follows the animated selected day, which ends what was pending. */
  setSelectedDay: (day: string) => void;
  /** Selects a day of the strip at once and lets the strip scroll to it. Any other day is ignored. */
  setDateToNavigate: (day: string) => void;
  addSliderDays: () => void;
  /** Lets the strip reach beyond a day that is older than its oldest. */
  addMissingSliderDaysToDate: (day: string) => void;
  updateDaysWithStats: (days: readonly ScoredDay[]) => void;
}

/** All that the strip needs of a day. Whatever else is known of it may change without a render. */
const mapDays = (days: readonly ScoredDay[]): DayStatsMap =>
  new Map(
    days.map(({ clientDateStr, dayScore, hoursOfData }) => [
      clientDateStr,
      { clientDateStr, dayScore, hoursOfData },
    ]),
  );

export const useDaySliderStore = createMemberStore<DaySliderState>('daySlider', (set, get) => {
  const today = getTodaysDateFormatted();
  const dayStatsMap = mapDays(getRememberedScores());

  function rebuild(change: Partial<Pick<DaySliderState, 'dayStatsMap' | 'todaysDate' | 'numberOfDays'>>) {
    const { dayStatsMap, todaysDate, numberOfDays, sliderDays } = { ...get(), ...change };
    const before = new Map(sliderDays.map((entry) => [entry.day, entry]));
    const days = getSliderDays(dayStatsMap, todaysDate, numberOfDays).map((entry) => {
      const old = before.get(entry.day);
      return isEqual(old, entry) && old ? old : entry;
    });
    const isSame = days.length === sliderDays.length && days.every((entry, i) => entry === sliderDays[i]);
    set({ ...change, sliderDays: isSame ? sliderDays : days });
  }

  return {
    numberOfDays: BASE_NUMBER_OF_DAYS,
    dayStatsMap,
    todaysDate: today,
    selectedDay: today,
    indexToNavigate: NOTHING_PENDING,
    sliderDays: getSliderDays(dayStatsMap, today, BASE_NUMBER_OF_DAYS),
    derived: {
      get earliestDay() {
        const { todaysDate, numberOfDays } = get();
        return shiftClientDate(todaysDate, -numberOfDays);
      },
    },
    setTodaysDate(todaysDate) {
      if (todaysDate === get().todaysDate) return;
      rebuild({ todaysDate });
      get().setDateToNavigate(todaysDate);
    },
    setSelectedDay: (selectedDay) => set({ selectedDay, indexToNavigate: NOTHING_PENDING }),
    setDateToNavigate(selectedDay) {
      if (selectedDay === shiftClientDate(getTodaysDateFormatted(), 1)) return;
      const indexToNavigate = get().sliderDays.findIndex(({ day }) => day === selectedDay);
      if (indexToNavigate >= 0) set({ indexToNavigate, selectedDay });
    },
    addSliderDays: () => rebuild({ numberOfDays: get().numberOfDays + BASE_NUMBER_OF_DAYS }),
    addMissingSliderDaysToDate(day) {
      const { derived, numberOfDays } = get();
      const { earliestDay } = derived;
      if (earliestDay < day) return;
      const missing = differenceInCalendarDays(parseDate(earliestDay), parseDate(day));
      rebuild({ numberOfDays: numberOfDays + missing + BASE_NUMBER_OF_DAYS });
    },
    updateDaysWithStats(days) {
      rebuild({ dayStatsMap: mapDays(days) });
      rememberScores(days);
    },
  };
});
