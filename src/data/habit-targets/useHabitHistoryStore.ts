import isEqual from 'fast-deep-equal';

import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { createMemberStore } from '@/lib/memberStore';

import {
  type DayMap,
  type HabitAttainment,
  type HabitStreakDay,
  type HabitTargetConfiguration,
  layOutHabitHistory,
  type PagedHabitHistory,
} from './habitHistory';

interface HabitOfDay {
  /** "yyyy-MM-dd" */
  day: string;
  metric: SupportedTargetMetricType;
}

interface HabitHistory {
  /** A day without an entry is not loaded yet. */
  habitProgressByDay: DayMap<HabitAttainment>;
  habitStreakByDay: DayMap<HabitStreakDay>;
  configurationsByMetric: ReadonlyMap<SupportedTargetMetricType, readonly HabitTargetConfiguration[]>;
  /** The oldest day that some view wants. */
  earliestDateToLoad: string | null;
  /** The last attempt to load more of it has failed. */
  hasFailed: boolean;
  /** All of it is loaded: on the days before it the member had no habits. */
  isWhole: boolean;
}

interface HabitHistoryStore extends HabitHistory {
  updateStoreWithFetchedData: (history: PagedHabitHistory) => void;
  /** Reaches further back only: a later day changes nothing. */
  setEarliestDateToLoad: (day: string) => void;
  optimisticallyUpdateHabitGoal: (goal: HabitOfDay & { newGoal: number }) => void;
  optimisticallyRemoveHabit: (habit: HabitOfDay) => void;
  /** Puts back what a day was before a change that failed. */
  restoreDay: (day: string, attainments: readonly HabitAttainment[] | undefined) => void;
}

const NOTHING: HabitHistory = {
  habitProgressByDay: new Map(),
  habitStreakByDay: new Map(),
  configurationsByMetric: new Map(),
  earliestDateToLoad: null,
  hasFailed: false,
  isWhole: false,
};

/** Keeps the old list of every key whose content is as it was, so that only changed days are drawn anew. */
function keepEqual<K, T>(before: ReadonlyMap<K, readonly T[]>, after: ReadonlyMap<K, readonly T[]>) {
  const kept = new Map<K, readonly T[]>();
  for (const [key, list] of after) {
    const old = before.get(key);
    kept.set(key, old && isEqual(old, list) ? old : list);
  }
  return kept;
}

function withDay<T>(days: DayMap<T>, day: string, list: readonly T[] | undefined): DayMap<T> {
  const changed = new Map(days);
  if (list) changed.set(day, list);
  else changed.delete(day);
  return changed;
}

/** How the member's habits stand and stood, day by day. */
export const useHabitHistoryStore = createMemberStore<HabitHistoryStore>('habitHistory', (set, get) => ({
  ...NOTHING,
  updateStoreWithFetchedData(history) {
    // The history is emptied before it is loaded anew. Until then the old one still holds.
    if (!history.pages.length) return;
    const { habitProgressByDay, habitStreakByDay, configurationsByMetric } = get();
    const loaded = layOutHabitHistory(history);
    const isOutside = ([day]: [string, unknown]) => day < loaded.firstDay || day > loaded.lastDay;
    const streaks = new Map([...[...habitStreakByDay].filter(isOutside), ...loaded.streaksByDay]);
    set({
      habitProgressByDay: keepEqual(habitProgressByDay, loaded.progressByDay),
      habitStreakByDay: keepEqual(habitStreakByDay, streaks),
      configurationsByMetric: keepEqual(configurationsByMetric, loaded.configurationsByMetric),
    });
  },
  setEarliestDateToLoad(day) {
    const { earliestDateToLoad } = get();
    if (!earliestDateToLoad || day < earliestDateToLoad) set({ earliestDateToLoad: day });
  },
  optimisticallyUpdateHabitGoal({ day, metric, newGoal }) {
    const habits = get().habitProgressByDay.get(day);
    if (!habits) return; // The day's other habits are not known, and would seem to be gone.
    const changed = habits.some((habit) => habit.metric === metric)
      ? habits.map((habit) => (habit.metric === metric ? { ...habit, goal: newGoal } : habit))
      : [...habits, { metric, goal: newGoal, actual: 0 }];
    get().restoreDay(day, changed);
  },
  optimisticallyRemoveHabit({ day, metric }) {
    const habits = get().habitProgressByDay.get(day);
    if (habits)
      get().restoreDay(
        day,
        habits.filter((habit) => habit.metric !== metric),
      );
  },
  restoreDay: (day, attainments) =>
    set(({ habitProgressByDay }) => ({
      habitProgressByDay: withDay(habitProgressByDay, day, attainments),
    })),
}));
