/*
 * Checks which taps on a chart open something, by rendering the hook and calling its tap handler
 * with a time. Times are minutes relative to one sample meal, the only entry of the only zone.
 * Navigation and alerts are replaced by mocks, so a test sees both the returned flag and what
 * would have opened.
 */
import { act, renderHook } from '@testing-library/react-native';

import type { ChartEntry } from '@/data/glucose/ChartEntry';
import type { UiZone } from '@/data/zones/UiZone';
import { MINUTE_MS } from '@/lib/dateHelper/units';
import { sampleEntry } from '@test/sampleEntry';

import { useTappableZones } from './useTappableZones';

const mockNavigate = jest.fn();
// Jest lifts this call above the imports and lets its factory refer to outer variables only if
// their names begin with "mock". The variable is read when the hook runs, by which time it is
// assigned.
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ navigate: mockNavigate }) }));
const mockAlert = jest.fn();
jest.mock('@/platform/alert', () => ({ alert: (...window: unknown[]) => mockAlert(...window) }));

const meal = sampleEntry({ id: 'meal' });
const NOON = meal.timestamp;
const at = (minutes: number) => NOON + minutes * MINUTE_MS;
/**
 * The spread comes first so that the id, type and times given here replace those of the meal.
 */
const onChart = (id: string, type: string, minutes: number): ChartEntry => ({
  ...meal,
  id,
  type,
  timestamp: at(minutes),
  x: at(minutes),
  y: 100,
  marker: '',
  time: '',
});
/**
 * Lists the meal alone, so an insight fails the zone check even at minute 9, inside the range.
 */
const zone: UiZone = { id: 'zone', userId: null, range: [NOON, at(120)], stats: {}, entries: [meal] };
const ITEMS = [
  onChart('night-WAKE', 'SLEEP', -60),
  onChart('meal', 'FOOD_WITH_MACROS', 0),
  onChart('insight', 'INSIGHT', 200),
  onChart('anomaly', 'GLUCOSE_ANOMALY', 300),
];

function tap(minutes: number, { enabled = true, zones = [zone], entries = ITEMS } = {}): boolean {
  const displayRange = [at(-600), at(600)] as const;
  const { result } = renderHook(() => useTappableZones({ enabled, zones, entries, displayRange }));
  // The flag is set inside the callback because act does not hand back its result.
  let hasOpened = false;
  act(() => {
    hasOpened = result.current.maybeNavigateToChartItem(at(minutes));
  });
  return hasOpened;
}

beforeEach(() => {
  // Clearing matters because later tests read the first alert call or expect no navigation.
  mockNavigate.mockClear();
  mockAlert.mockClear();
});

test.each([
  ['15 minutes after a meal', 15, 'meal'],
  ['at the end of a night', -60, 'night'],
])('a tap %s opens its details', (_, minutes, id) => {
  expect(tap(minutes)).toBe(true);
  expect(mockNavigate).toHaveBeenCalledWith('EntryDetail', { id });
});

test('of two items within reach the nearer one opens', () => {
  // The meal is 1 minute away and the nap 9, both within the 15 that count.
  expect(tap(-1, { entries: [...ITEMS, onChart('nap', 'SLEEP', -10)] })).toBe(true);
  expect(mockNavigate).toHaveBeenCalledWith('EntryDetail', { id: 'meal' });
});

test('a tap on a rapid change asks what caused it', () => {
  expect(tap(301)).toBe(true);
  expect(mockAlert.mock.calls[0]).toEqual(
    expect.arrayContaining(['Glucose Spike Detected', expect.stringContaining('Did something happen')]),
  );
});

test.each([
  ['16 minutes after a meal', () => tap(16)],
  ['on an insight', () => tap(200)],
  [
    'nearer to an insight than to a meal',
    () => tap(5, { entries: [...ITEMS, onChart('insight', 'INSIGHT', 9)] }),
  ],
  ['on a meal without a zone', () => tap(0, { zones: [] })],
  ['on a chart that opens nothing', () => tap(0, { enabled: false })],
])('a tap %s opens nothing', (_, press) => {
  // The cases are functions, so the hook is rendered inside the running test and not while the
  // table is built.
  expect(press()).toBe(false);
  expect(mockNavigate).not.toHaveBeenCalled();
});
