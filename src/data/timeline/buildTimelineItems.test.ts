/*
 * Checks how the records of a day become timeline rows: their order, the grouping of rest, the
 * removal of repeated ids and the place of the review row. Both builders get plain objects, with
 * empty sources filled in so that each test names only what it is about. The row ids carry most of
 * the assertions.
 */
import type { UiEntry } from '@/data/entries/UiEntry';
import type { SleepDataParams } from '@/data/sleep/SleepDataParams';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { MINUTE_MS } from '@/lib/dateHelper/units';
import { sampleEntry } from '@test/sampleEntry';

import { buildHorizontalTimelineItems, buildVerticalTimelineItems } from './buildTimelineItems';
import { keepEqualItems } from './keepEqualItems';

const at = (time: string) => parseDate(`2025-11-03T${time}`).getTime();
/**
 * The id joins type and time, as in "FOOD 12:00", so that assertions can name a row. Without
 * minutes the entry has no end.
 */
const log = (time: string, type: string, minutes = 0): UiEntry =>
  sampleEntry({
    id: `${type} ${time}`,
    type,
    timestamp: at(time),
    endTimestamp: minutes ? at(time) + minutes * MINUTE_MS : null,
  });

const nothing = {
  anomalies: [],
  insights: [],
  checkIns: [],
  sleep: [],
  waterIntake: [],
  mindfulSessions: [],
  lifestyleActivities: [],
};
const emptyDay = {
  ...nothing,
  date: '2025-11-03',
  dayReviewItem: null,
  zones: [],
  reproductiveLogs: [],
  ignoredGlucose: [],
  groupRelatedLogs: false,
};
const emptyWindow = { ...nothing, meals: [], nonFoodEntries: [] };
const zone = (id: string, start: string, end: string, entries: UiEntry[]) => ({
  id,
  userId: null,
  range: [at(start), at(end)] as [number, number],
  stats: {},
  entries,
});

test('times of rest with nothing between them are one row, which stands for the newest', () => {
  const mindfulSessions = [
    log('12:00', 'MINDFUL_TIME', 5),
    log('07:30', 'MINDFUL_TIME', 60),
    log('07:00', 'MINDFUL_TIME', 5),
  ];
  // Water at 09:00 parts the rest at 12:00 from the two before it. Those two add up to 60 + 5 = 65
  // minutes, and the later one lends the row its id and time.
  const waterIntake = [log('09:00', 'WATER_INTAKE')];
  const vertical = buildVerticalTimelineItems({ ...emptyDay, mindfulSessions, waterIntake });
  expect(vertical).toMatchObject([
    { id: 'MINDFUL_TIME 12:00', item: { displayableValue: '5 min' } },
    { id: 'WATER_INTAKE 09:00' },
    {
      id: 'MINDFUL_TIME 07:30',
      timestamp: at('07:30'),
      item: {
        displayableValue: '1 hr 5 min',
        entries: [{ timestamp: at('07:30') }, { timestamp: at('07:00') }],
      },
    },
  ]);
  // This list runs oldest first, so the newest of a run is its last entry instead of its first.
  // The ids must still be the same, in reverse.
  const horizontal = buildHorizontalTimelineItems({ ...emptyWindow, mindfulSessions, waterIntake });
  expect(horizontal.map(({ id }) => id)).toEqual(vertical.map(({ id }) => id).toReversed());
});

test('a log in two zones stands in the timeline once, with the one that began last', () => {
  const [soup, cake] = [log('12:00', 'FOOD'), log('13:00', 'FOOD')];
  // The zone that began last is listed first, and that matters: of rows with the same id the first
  // is kept, so the cake stays with its own zone and its copy under the soup is dropped.
  const zones = [zone('cake', '13:00', '15:00', [cake]), zone('soup', '12:00', '14:00', [cake, soup])];
  expect(buildVerticalTimelineItems({ ...emptyDay, zones })).toMatchObject([
    { item: cake, zone: { id: 'cake' } },
    { item: soup, zone: { id: 'soup' } },
  ]);
  // Grouped rows take the id and start of their zone, so the shared cake no longer causes a
  // repeat.
  const grouped = buildVerticalTimelineItems({ ...emptyDay, zones, groupRelatedLogs: true });
  expect(grouped.map(({ id }) => id)).toEqual(['cake', 'soup']);
});

test('a night has a bed row and, below the chart, a row at its waking', () => {
  const night: SleepDataParams = {
    id: 'night',
    date: '2025-11-03',
    wentToBedAt: at('00:10'),
    fellAsleepAt: null,
    wokeUpAt: null,
    outOfBedAt: at('07:00'),
    totalMinutesAsleep: 400,
  };
  const rows = (sleep: SleepDataParams[]) =>
    buildHorizontalTimelineItems({ ...emptyWindow, sleep }).map(({ id, timestamp }) => [id, timestamp]);
  expect(rows([night])).toEqual([
    ['night', at('00:10')],
    ['night-WAKE', at('07:00')],
  ]);
  // The first case has no waking time and falls back to leaving the bed at 07:00; a known waking
  // at 06:40 takes its place.
  expect(rows([{ ...night, wokeUpAt: at('06:40') }])[1]).toEqual(['night-WAKE', at('06:40')]);
  expect(buildVerticalTimelineItems({ ...emptyDay, sleep: [night] })).toHaveLength(1);
});

test('only rows with news are new objects', () => {
  const build = (title: string) =>
    buildVerticalTimelineItems({
      ...emptyDay,
      waterIntake: [log('09:00', 'WATER_INTAKE')],
      lifestyleActivities: [{ ...log('10:00', 'LIFESTYLE'), title }],
    });
  // A second build makes new but equal objects, so getting the very same array back shows that the
  // earlier one was handed on.
  const first = build('Sauna');
  expect(keepEqualItems(first, build('Sauna'))).toBe(first);
  // Newest first puts the changed 10:00 activity at index 0 and the untouched 09:00 water at index
  // 1.
  const second = keepEqualItems(first, build('Ice bath'));
  expect([second[0] === first[0], second[1] === first[1]]).toEqual([false, true]);
});

test.each([
  ['2025-11-03', ['day_review_2025-11-03', 'WATER_INTAKE 23:30']],
  ['2025-11-02', ['WATER_INTAKE 23:30', 'day_review_2025-11-03_yesterday']],
])('the way to the review of %s', (date, ids) => {
  // The item's date always equals the tested one, while the day on view stays 2025-11-03. A match
  // moves the row to the top; 2025-11-02 gets the suffix and time 0, so it ends up below the water
  // despite its own 23:59.
  const dayReviewItem = { id: 'day_review_2025-11-03', timestamp: at('23:59'), item: { date } };
  const waterIntake = [log('23:30', 'WATER_INTAKE')];
  const rows = buildVerticalTimelineItems({ ...emptyDay, dayReviewItem, waterIntake });
  expect(rows.map(({ id }) => id)).toEqual(ids);
});
