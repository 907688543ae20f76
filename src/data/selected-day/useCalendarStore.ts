import { endOfMonth } from 'date-fns/endOfMonth';
import { startOfMonth } from 'date-fns/startOfMonth';

import { getDayStatsInRange } from '@/data/dayStats/dayStatsQueries';
import { maybeSyncMoreDayStatsInThePast } from '@/data/dayStats/maybeSyncDayStats';
import { databaseDayStatsToUiDayStats } from '@/data/dayStats/UiDayStat';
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
  mode: 'dayScore',
  onDateSelected: undefined,
  challengeAdherenceData: {},
  challengeStreakData: {},
  challengeDateRange: null,
});

async function loadWeeks(firstDay: Date): Promise<CalendarWeek[]> {
  const rows = await getDayStatsInRange(firstDay.getTime(), endOfMonth(firstDay).getTime());
  return generateWeeksForMonth(firstDay, databaseDayStatsToUiDayStats(rows));
}

/** The month in which a day can be picked. */
export const useCalendarStore = createMemberStore<CalendarState>('calendar', (set) => {
  /** Of reads that overlap only the last one that was asked for counts. */
  let lastRead = 0;
  async function showMonth(firstDay: Date, change?: Partial<CalendarData>) {
    const read = ++lastRead;
    const load = async () => {
      const weeks = await loadWeeks(firstDay);
      if (read === lastRead) set({ ...change, selectedMonth: firstDay, weeks });
    };
    // Older days come from the backend meanwhile, and show as soon as they are here.
    const pull = maybeSyncMoreDayStatsInThePast();
    syncInBackground(
      'day_stats',
      pull.then((hadNothingToPull) => (hadNothingToPull ? undefined : load())),
    );
    try {
      await load();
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
