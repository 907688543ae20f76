/*
 * Runs the day strip's store as a freshly started app would, at a chosen moment. Each start loads
 * the modules anew, because the strip's base length and its first state are worked out at load,
 * while the phone's storage is shared between starts. The tests then call the store's methods and
 * read back the strip, the selected day and the pending scroll index.
 */
import type { UiDayStat } from '@/data/dayStats/UiDayStat';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';
import { AppStorage } from '@/lib/storage/AppStorage';
import * as keptStorage from '@/lib/storage/storage';
import { atTime } from '@test/atTime';
import { sampleDayStat } from '@test/sampleDayStat';

const WEDNESDAY = '2025-06-18';

// What the phone keeps outlives a start.
jest.doMock('@/lib/storage/storage', () => keptStorage);
beforeEach(() => AppStorage.clearDb());

let signOut: () => Promise<void>;

/** The store of an app that starts at that moment. */
function startAt(moment: string) {
  // The clock must be set before the store is loaded, since the base length comes from the weekday
  // at that moment.
  atTime(moment);
  let store!: typeof import('./useDaySliderStore').useDaySliderStore;
  jest.isolateModules(() => {
    store = require('./useDaySliderStore').useDaySliderStore;
    // Taken from the same isolated registry as the store, so that the reset reaches this instance
    // and not one of another start.
    signOut = require('@/lib/memberData').resetMemberData;
  });
  return store.getState;
}
const days = (scores: Record<string, Partial<UiDayStat>>) =>
  Object.entries(scores).map(([day, stat]) => sampleDayStat(day, stat));
/**
 * Only the hours are sure to be enough here: 13 count and 12 do not. A score of 70 still makes no
 * streak day, while 80 does.
 */
const good = (dayScore: number) => ({ dayScore, hoursOfData: 13 });

test('the strip reaches from today to a Sunday, and grows by as much', () => {
  const state = startAt(`${WEDNESDAY}T09:00`);
  // Wednesday is weekday 3, so the strip reaches 28 + 3 = 31 days back, and today makes it 32.
  expect(state().sliderDays.length).toBe(32);
  expect(state().sliderDays[0]!.day).toBe(WEDNESDAY);
  expect(new Date(`${state().derived.earliestDay}T12:00`).getDay()).toBe(0);
  state().addSliderDays();
  expect(state().sliderDays.length).toBe(63);
  const older = shiftClientDate(state().derived.earliestDay, -10);
  state().addMissingSliderDaysToDate(older);
  // The day lies 10 before the oldest, so the reach grows from 62 to 62 + 10 + 31 = 103 days. The
  // second call finds the day inside the strip and changes nothing.
  expect(state().derived.earliestDay).toBe(shiftClientDate(older, -31));
  state().addMissingSliderDaysToDate(older);
  expect(state().derived.earliestDay).toBe(shiftClientDate(older, -31));
});

test('only days of the strip can be asked for, and the strip ends the request', () => {
  const state = startAt(`${WEDNESDAY}T09:00`);
  // Tomorrow is refused by its date; the other two are ignored because the strip does not hold
  // them.
  for (const day of [shiftClientDate(WEDNESDAY, 1), shiftClientDate(WEDNESDAY, 2), '2025-01-01']) {
    state().setDateToNavigate(day);
    expect([state().selectedDay, state().indexToNavigate]).toEqual([WEDNESDAY, -1]);
  }
  state().setDateToNavigate('2025-06-13');
  expect([state().selectedDay, state().indexToNavigate]).toEqual(['2025-06-13', 5]);
  state().setSelectedDay('2025-06-13');
  expect([state().selectedDay, state().indexToNavigate]).toEqual(['2025-06-13', -1]);
});

test('a new date brings the member to the new today', () => {
  const state = startAt(`${WEDNESDAY}T23:50`);
  state().setDateToNavigate('2025-06-16');
  // The clock has to move first: while it still says the 18th, the 19th is tomorrow, and the store
  // would refuse to go there.
  atTime('2025-06-19T00:10');
  state().setTodaysDate(WEDNESDAY);
  expect(state().selectedDay).toBe('2025-06-16');
  state().setTodaysDate('2025-06-19');
  expect([state().selectedDay, state().indexToNavigate]).toEqual(['2025-06-19', 0]);
  // The reach stays at 31 days, so the oldest day moves on by one as well.
  expect(state().sliderDays.length).toBe(32);
});

// In US time zones the clocks change on 2 November and 9 March 2025. Four steps back from either
// start cross that day, which has 25 or 23 hours.
test.each(['2025-11-04', '2025-03-11'])('each day comes once over a change of the clock before %s', (day) => {
  const state = startAt(`${day}T12:00`);
  const seen = Array.from({ length: 4 }, () => {
    state().setDateToNavigate(shiftClientDate(state().selectedDay, -1));
    return state().selectedDay;
  });
  expect(new Set(seen).size).toBe(4);
  expect(seen).toEqual(
    state()
      .sliderDays.slice(1, 5)
      .map((entry) => entry.day),
  );
});

test('streaks need good scores over enough hours, on days in a row', () => {
  const state = startAt(`${WEDNESDAY}T09:00`);
  state().updateDaysWithStats(
    days({
      '2025-06-08': good(95),
      '2025-06-09': good(70),
      '2025-06-10': good(80),
      '2025-06-11': good(85),
      '2025-06-12': good(90),
      '2025-06-13': { dayScore: 90, hoursOfData: 12 },
      '2025-06-14': { dayScore: null, hoursOfData: 20 },
      '2025-06-16': good(90),
      '2025-06-18': good(90),
    }),
  );
  const streaks = state().sliderDays.map(({ streakType, streakCount }) => `${streakType} ${streakCount}`);
  const none = 'none 0';
  // Newest first, from the 18th back to the 8th. The 17th counts towards the 3 although it shows
  // none. The 14th has a record without a score, the 13th too few hours, and the 8th is good but
  // alone.
  expect(streaks.slice(0, 11)).toEqual([
    'end 3', // a day without a record does not end the streak, and is not shown in it
    none,
    'start 3',
    none,
    none,
    none,
    'end 3',
    'middle 3',
    'start 3',
    none,
    none,
  ]);
});

test('days without news keep their objects, so that their cells need not be drawn again', () => {
  const state = startAt(`${WEDNESDAY}T09:00`);
  const scores = { '2025-06-16': good(70), '2025-06-17': good(60) };
  state().updateDaysWithStats(days(scores));
  const before = state().sliderDays;
  state().updateDaysWithStats(days(scores));
  // The very same array is expected, not just an equal one, so a subscriber to it sees no change.
  expect(state().sliderDays).toBe(before);
  state().updateDaysWithStats(days({ ...scores, '2025-06-17': good(61) }));
  // Both scores are too low for a streak, so going from 60 to 61 touches no neighbour and replaces
  // one object only.
  expect(state().sliderDays.filter((entry, index) => entry !== before[index]).length).toBe(1);
});

test('a start shows the last known scores before the database is open', () => {
  startAt(`${WEDNESDAY}T09:00`)().updateDaysWithStats(days({ '2025-06-16': good(70) }));
  // Index 3 is the 16th, counted back from the 19th. The second start has been given no scores, so
  // this one can only come from storage.
  expect(startAt('2025-06-19T09:00')().sliderDays[3]?.dayStat?.dayScore).toBe(70);
});

test('the next member meets no scores and no selected day of the last one', async () => {
  const state = startAt(`${WEDNESDAY}T09:00`);
  state().updateDaysWithStats(days({ '2025-06-16': good(70) }));
  state().setDateToNavigate('2025-06-13');
  // The store takes its first scores from storage, so what is kept there has to go as well as what
  // is in memory.
  AppStorage.clearDb();
  await signOut();
  expect(state().sliderDays.every(({ dayStat }) => dayStat === null)).toBe(true);
  expect([state().selectedDay, state().indexToNavigate]).toEqual([WEDNESDAY, -1]);
});
