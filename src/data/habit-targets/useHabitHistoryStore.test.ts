/*
 * Feeds hand-made history pages into the habit history store and reads back what it holds for
 * single days. Pages go in through load, as the sync would pass them, and goalsOn and the streak
 * map show the result. The clock is set to 2025-03-31 before each test, and the expected days
 * depend on that date.
 */
import { resetMemberData } from '@/lib/memberData';
import { atTime } from '@test/atTime';

import type { HabitHistoryPage } from './habitHistory';
import { useHabitHistoryStore } from './useHabitHistoryStore';

const page = (parts: Partial<HabitHistoryPage>): HabitHistoryPage => ({
  allConfiguredTargets: [],
  history: [],
  streaks: [],
  ...parts,
});
const store = useHabitHistoryStore.getState;
/**
 * The parameters fit two pages: null for the newest, which ends today, and 2025-02-28 for the one
 * before it. With no pages the store returns early.
 */
const load = (...pages: HabitHistoryPage[]) =>
  store().updateStoreWithFetchedData({ pages, pageParams: [null, '2025-02-28'] });
/**
 * Undefined means that the day is not loaded, an empty list that it is loaded and has no habits.
 */
const goalsOn = (day: string) =>
  store()
    .habitProgressByDay.get(day)
    ?.map(({ metric, goal }) => `${metric} ${goal}`);

beforeEach(async () => {
  atTime(new Date('2025-03-31T12:00'));
  await resetMemberData();
});

test('a day of which the backend tells nothing has the targets that were in force', () => {
  const history = [
    { startDate: '2025-03-10', endDate: null, targetValue: 9000 },
    { startDate: '2025-03-01', endDate: '2025-03-10', targetValue: 8000 },
  ];
  const fiber = { startDate: '2025-03-05', endDate: null, targetValue: 30 };
  load(
    page({
      allConfiguredTargets: [
        { metricType: 'step_count', history },
        { metricType: 'total_fiber', history: [fiber] },
      ],
      history: [{ date: '2025-03-12', attainments: [{ metric: 'step_count', goal: 1, actual: 4000 }] }],
    }),
  );
  // One page back from 03-31 reaches 02-28, where no target was in force yet. The day before it
  // lies outside and gets no entry.
  expect(goalsOn('2025-02-28')).toEqual([]);
  expect(goalsOn('2025-02-27')).toBeUndefined();
  expect(goalsOn('2025-03-09')).toEqual(['total_fiber 30', 'step_count 8000']);
  // An end date is exclusive: on 03-10 the target of 8000 has ended and the one of 9000 holds.
  expect(goalsOn('2025-03-10')).toEqual(['total_fiber 30', 'step_count 9000']);
  // What the backend tells of a day replaces the configured targets entirely, so the fiber goal is
  // not filled in here.
  expect(goalsOn('2025-03-12')).toEqual(['step_count 1']);
});

test('counts the days of a streak, over the change of the clock, and leaves out those of one day', () => {
  const streak = (startDate: string, endDate: string) => ({
    metricType: 'step_count' as const,
    startDate,
    endDate,
  });
  const twice = streak('2025-03-08', '2025-03-12');
  // The same streak comes with both pages and must count once. The one from 03-20 to 03-21 covers
  // a single day, as its end is exclusive, and gets no entry.
  load(page({ streaks: [twice, streak('2025-03-20', '2025-03-21')] }), page({ streaks: [twice] }));
  expect(
    [...store().habitStreakByDay].map(([day, [entry]]) => `${day} ${entry?.type} ${entry?.streakCount}`),
  ).toEqual(['2025-03-08 start 1', '2025-03-09 ongoing 2', '2025-03-10 ongoing 3', '2025-03-11 end 4']);
});

test('a history that is loaded anew keeps the old one until then, and the same lists while nothing changes', () => {
  const habits = { date: '2025-03-12', attainments: [{ metric: 'step_count' as const, goal: 1, actual: 2 }] };
  load(page({ history: [habits] }));
  const before = store().habitProgressByDay.get('2025-03-12');
  load();
  // Equal content in new objects: the store compares deeply and keeps its old list, so the
  // identity check below holds.
  load(page({ history: [{ ...habits, attainments: habits.attainments.map((habit) => ({ ...habit })) }] }));
  expect(before).toHaveLength(1);
  expect(store().habitProgressByDay.get('2025-03-12')).toBe(before);
});

test('a history from yesterday tells nothing of today', () => {
  const water = { startDate: '2025-03-05', endDate: null, targetValue: 64 };
  const targets = [{ metricType: 'water_intake' as const, history: [water] }];
  // The page ends on 03-30 while the clock says 03-31, so today must stay unloaded and not inherit
  // the water target.
  load(page({ allConfiguredTargets: targets, lastDay: '2025-03-30' }));
  expect(goalsOn('2025-03-30')).toEqual(['water_intake 64']);
  expect(goalsOn('2025-03-31')).toBeUndefined();
});
