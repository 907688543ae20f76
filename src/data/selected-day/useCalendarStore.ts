import { endOfMonth } from 'date-fns/endOfMonth';
import { startOfMonth } from 'date-fns/startOfMonth';
import type { Subscription } from 'rxjs';

import { getDayStatsInRangeQuery } from '@/data/dayStats/dayStatsQueries';
import { maybeSyncMoreDayStatsInThePast } from '@/data/dayStats/maybeSyncDayStats';
import { databaseDayStatsToUiDayStats } from '@/data/dayStats/UiDayStat';
import type { DayStatsModel } from '@/data/dbConfig/DayStatsSchema';
import { syncInBackground } from '@/data/sync/syncInBackground';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { createMemberStore } from '@/lib/memberStore';

import { type CalendarWeek, generateWeeksForMonth } from './generateWeeksForMonth';
import { type AdherenceStreak, type DayAdherence, getAdherenceStreaks } from './getAdherenceStreaks';

export type CalendarMode = 'dayScore' | 'challengeAdherence';

interface CalendarData {
  isVisible: boolean;
  /** The midnight with which the month on view begins. */
  selectedMonth: Date;
  weeks: CalendarWeek[];
  /** How far the pull of older scores is. Until it is done, a day only seems to have none. */
  olderScores: 'pending' | 'failed' | 'done';
  /** What the days show. */
  mode: CalendarMode;
  /** Gets the day that is picked while the month is on view, in place of Today. */
  onDateSelected?: (day: string) => void;
  challengeAdherenceData: Readonly<Record<string, boolean>>;
  challengeStreakData: Readonly<Record<string, AdherenceStreak>>;
  challengeDateRange: { startDate: string; endDate: string } | null;
}

interface CalendarState extends CalendarData {
  /** Opens the month of the day, this one without a day. Closing takes effect at once. */
  setIsVisible: (isVisible: boolean, day?: string) => Promise<void>;
  setSelectedMonth: (firstDay: Date) => Promise<void>;
  setOnDateSelected: (onDateSelected?: CalendarData['onDateSelected']) => void;
  setMode: (mode: CalendarData['mode']) => void;
  setChallengeAdherenceData: (days: readonly DayAdherence[]) => void;
  setChallengeDateRange: (range: CalendarData['challengeDateRange']) => void;
}

const createData = (): CalendarData => ({
  isVisible: false,
  selectedMonth: startOfMonth(Date.now()),
  weeks: [],
  olderScores: 'pending',
  mode: 'dayScore',
  onDateSelected: undefined,
  challengeAdherenceData: {},
  challengeStreakData: {},
  challengeDateRange: null,
});

/** The month in which a day can be picked. */
export const useCalendarStore = createMemberStore<CalendarState>('calendar', (set, get) => {
  /** Of reads that overlap only the last one that was asked for counts. */
  let lastRead = 0;
  let changes: Subscription | undefined;
  async function showMonth(firstDay: Date, change?: Partial<CalendarData>) {
    const read = ++lastRead;
    const isWanted = () => read === lastRead;
    const show = (rows: DayStatsModel[]) => {
      const weeks = generateWeeksForMonth(firstDay, databaseDayStatsToUiDayStats(rows));
      if (isWanted()) set({ ...change, selectedMonth: firstDay, weeks });
    };
    changes?.unsubscribe();
    const pull = maybeSyncMoreDayStatsInThePast();
    syncInBackground('day_stats', pull);
    set({ olderScores: 'pending' });
    pull.then(
      () => isWanted() && set({ olderScores: 'done' }),
      () => isWanted() && set({ olderScores: 'failed' }),
    );
    const days = getDayStatsInRangeQuery(firstDay.getTime(), endOfMonth(firstDay).getTime());
    try {
      show(await days.fetch());
      // What comes from the backend meanwhile shows as soon as it is here.
      if (isWanted() && get().isVisible) changes = days.observe().subscribe(show);
    } catch (error) {
      sendErrorReport(error, 'useCalendarStore.showMonth');
    }
  }
  return {
    ...createData(),
    async setIsVisible(isVisible, day) {
      if (!isVisible) set({ isVisible });
      await showMonth(startOfMonth(parseDate(day)), { isVisible });
    },
    setSelectedMonth: (firstDay) => showMonth(firstDay),
    setOnDateSelected: (onDateSelected) => set({ onDateSelected }),
    setMode: (mode) => set({ mode }),
    setChallengeAdherenceData(days) {
      const challengeAdherenceData = Object.fromEntries(days.map(({ date, achieved }) => [date, achieved]));
      set({ challengeAdherenceData, challengeStreakData: getAdherenceStreaks(challengeAdherenceData) });
    },
    setChallengeDateRange: (challengeDateRange) => set({ challengeDateRange }),
  };
});
