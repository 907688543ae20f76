/*
 * Checks the month calendar's weeks, streaks and store with the clock held at local noon on 18
 * June 2025. The first three tests call the week and streak functions directly, while the others
 * drive the store and wait for its promises. Store and database live at module level, so both are
 * emptied before each test.
 */
import { maybeSyncDayStats } from '@/data/dayStats/maybeSyncDayStats';
import { database } from '@/data/dbConfig/database';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { formatDate, parseDate } from '@/lib/dateHelper/formatDate';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { resetMemberData } from '@/lib/memberData';
import { atTime } from '@test/atTime';
import { sampleDayStat } from '@test/sampleDayStat';
import { withStandIn } from '@test/withStandIn';

import { generateWeeksForMonth } from './generateWeeksForMonth';
import { getAdherenceStreaks } from './getAdherenceStreaks';
import { useCalendarStore } from './useCalendarStore';

jest.mock('@/lib/instrumentation/sendErrorReport', () => ({ sendErrorReport: jest.fn() }));

const now = () => new Date('2025-06-18T12:00').getTime();
const state = useCalendarStore.getState;
const monthOnView = () => formatDate(state().selectedMonth, 'yyyy-MM');
/**
 * Blank cells and days without a score drop out as empty arrays, while a score of 0 would stay.
 */
const scores = () =>
  state()
    .weeks.flatMap(({ days }) => days)
    .flatMap((entry) => entry?.dayStat?.dayScore ?? []);
withStandIn({ now });

beforeEach(async () => {
  atTime(now());
  await resetMemberData();
  await database.write((writer) => writer.reset());
});

// August 2026 begins on a Saturday: 6 blanks and 31 days fill 37 cells, so a sixth week with 5
// blanks at its end is needed. The first row still starts with the 1st, not with the Sunday
// before.
test.each([
  ['2026-02', 4, '2026-02-01', 0, 0],
  ['2026-08', 6, '2026-08-01', 6, 5],
])('%s has %i weeks from Sunday to Saturday', (month, weeks, start, before, after) => {
  const rows = generateWeeksForMonth(parseDate(`${month}-01`), []);
  const blanks = (index: number) => rows.at(index)!.days.filter((day) => !day).length;
  expect([rows.length, rows[0]!.startDate, blanks(0), blanks(-1)]).toEqual([weeks, start, before, after]);
  expect(rows.every(({ days }) => days.length === 7)).toBe(true);
});

test('a streak ends with the month, and goes on over a day without a record', () => {
  const stats = ['01', '02', '04', '05', '30', '31'].map((day) =>
    sampleDayStat(`2025-05-${day}`, { dayScore: day === '05' ? 70 : 85, hoursOfData: 13 }),
  );
  const days = generateWeeksForMonth(parseDate('2025-05-01'), stats).flatMap((week) => week.days);
  const types = days.flatMap((entry) => (entry ? `${entry.streakType} ${entry.streakCount}` : []));
  // The 3rd has no record but counts as a middle day, so the run is 4 long; the 70 on the 5th ends
  // it.
  expect(types.slice(0, 5)).toEqual(['start 4', 'middle 4', 'middle 4', 'end 4', 'none 0']);
  expect(types.slice(-2)).toEqual(['start 2', 'end 2']);
});

test('a challenge counts the days in a row, in whatever order they come', () => {
  const kept = { '2025-05-03': true, '2025-05-01': true, '2025-05-02': true, '2025-05-04': false };
  const none = { streakType: 'none', streakCount: 0 };
  // Here a date without an entry does break the run: the 6th and the 8th stand alone, and a single
  // day is no streak.
  expect(getAdherenceStreaks({ ...kept, '2025-05-06': true, '2025-05-08': true })).toEqual({
    '2025-05-01': { streakType: 'start', streakCount: 0 },
    '2025-05-02': { streakType: 'middle', streakCount: 0 },
    '2025-05-03': { streakType: 'end', streakCount: 3 },
    '2025-05-04': none,
    '2025-05-06': none,
    '2025-05-08': none,
  });
});

test('of calls that overlap the last one counts', async () => {
  const opening = state().setIsVisible(true, '2025-03-10');
  // No call waits for the one before, so April's read is the latest, and the two that it overtakes
  // write nothing.
  await Promise.all([opening, state().setIsVisible(false), state().setIsVisible(true, '2025-04-10')]);
  expect([state().isVisible, monthOnView()]).toEqual([true, '2025-04']);
  await Promise.all([state().setSelectedMonth(parseDate('2025-02-01')), state().setIsVisible(false)]);
  expect([state().isVisible, monthOnView()]).toEqual([false, '2025-06']);
});

test('the month closes even when it cannot be read, and the failure is reported', async () => {
  await state().setIsVisible(true, '2025-06-10');
  const read = jest.spyOn(database, 'rows').mockRejectedValue(new Error('No'));
  const closing = state().setIsVisible(false);
  // Checked before the promise settles, because closing sets the flag ahead of the read that
  // fails.
  expect(state().isVisible).toBe(false);
  await closing;
  read.mockRestore();
  expect(sendErrorReport).toHaveBeenCalledTimes(1);
});

test('scores that come from the backend show in the open month, and never to the next member', async () => {
  await signInWithPassword('ann@example.com', 'sample-password');
  await maybeSyncDayStats(parseDate('2025-06-10'), new Date(now()));
  await state().setIsVisible(true, '2025-05-10');
  expect(scores()).toEqual([]);
  while (!scores().length) await new Promise((resolve) => setTimeout(resolve, 20));

  // Left running on purpose: the reset comes while April is being read, and a late write would
  // show as April with its weeks.
  const late = state().setSelectedMonth(parseDate('2025-04-01'));
  await resetMemberData();
  await late;
  expect([state().isVisible, monthOnView(), state().weeks]).toEqual([false, '2025-06', []]);
});
