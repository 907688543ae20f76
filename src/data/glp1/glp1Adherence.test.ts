import { type GLP1AdherenceBehavior, toAdherenceSummary } from './GLP1AdherenceSummary';
import {
  getGLP1BestStreakLine,
  getGLP1NextOccurrenceLine,
  getGLP1RowAccessibilityLabel,
  getGLP1StreakMotivation,
} from './glp1AdherenceTexts';
import {
  buildGLP1OccurrenceTrack,
  findCrossedGLP1Milestone,
  getGLP1RowActionState,
} from './glp1OccurrenceTrack';

const behavior = (
  cells: Record<string, string>,
  more: Partial<GLP1AdherenceBehavior> = {},
): GLP1AdherenceBehavior => ({
  kind: 'medication_doses',
  isAvailable: true,
  unavailableReason: null,
  cadence: 'weekly',
  streakCount: 0,
  longestStreakCount: 0,
  streakUnit: 'doses',
  streakStartDate: null,
  nextOccurrenceDate: null,
  completedCount: 0,
  expectedCount: 0,
  rate: 0,
  milestoneValues: [3, 7, 14],
  trend: null,
  cells: Object.entries(cells).map(([date, status]) => ({ date, status, intensity: 0, eventCount: 0 })),
  ...more,
});

test('a daily track fills up with the weekdays before the first day', () => {
  const slots = buildGLP1OccurrenceTrack(
    behavior(
      {
        '2025-06-16': 'completed',
        '2025-06-17': 'no_activity',
        '2025-06-18': 'pending',
        '2025-06-19': 'future',
      },
      { cadence: 'daily', nextOccurrenceDate: '2025-06-19' },
    ),
  );
  expect(slots.map(({ label }) => label)).toEqual(['T', 'F', 'S', 'S', 'M', 'T', 'Today', 'T']);
  expect(slots.map(({ status }) => status).slice(3)).toEqual([
    'empty',
    'completed',
    'no_activity',
    'due',
    'upcoming',
  ]);
});

test('last week’s dose is not taken for today’s', () => {
  const weekly = behavior({ '2025-06-18': 'COMPLETED', '2099-06-25': 'FUTURE' });
  const summary = { rangeStart: '', rangeEnd: '', generatedAt: null, nextDose: null };
  const [doses = weekly] = toAdherenceSummary({ ...summary, behaviors: [weekly] }).behaviors;
  expect(buildGLP1OccurrenceTrack(doses).at(-1)).toMatchObject({ label: '6/18', status: 'completed' });
  expect(getGLP1RowActionState(doses, true)).toBe('off_schedule');
});

test('a track has room for the last seven and the next', () => {
  const days = Array.from({ length: 12 }, (_, index) => [
    `2025-06-${String(index + 1).padStart(2, '0')}`,
    'missed',
  ]);
  const slots = buildGLP1OccurrenceTrack(behavior(Object.fromEntries(days)));
  expect(slots.map(({ date }) => date?.slice(-2))).toEqual([
    undefined,
    '06',
    '07',
    '08',
    '09',
    '10',
    '11',
    '12',
  ]);
  expect(slots[0]?.label).toBe('');
});

test('a row speaks', () => {
  const doses = behavior(
    { '2025-02-10': 'completed', '2025-02-17': 'held', '2025-02-24': 'missed', '2025-03-03': 'pending' },
    { streakCount: 3, nextOccurrenceDate: '2025-03-10' },
  );
  expect(getGLP1RowAccessibilityLabel(doses, buildGLP1OccurrenceTrack(doses))).toBe(
    'Doses, 3 doses streak. 2/10 completed. 2/17 held with clinician guidance. 2/24 missed. Today due. 3/10 upcoming.',
  );
});

const GAP = { '2025-03-01': 'missed', '2025-03-03': 'no_activity', '2025-03-04': 'future' };
test.each([
  ['3 more doses to beat your best', {}, { streakCount: 2, longestStreakCount: 4 }],
  ['3 more to hit 7 doses', {}, { streakCount: 4, longestStreakCount: 4 }],
  ['Longest run yet — keep it rolling.', {}, { streakCount: 20, longestStreakCount: 20 }],
  ['Missed Mar 3 — one dose restarts it.', GAP, { longestStreakCount: 2 }],
  ['One dose starts a new run.', {}, { longestStreakCount: 2 }],
  ['Your first logged dose starts this streak.', {}, {}],
  [null, {}, { nextOccurrenceDate: '2025-03-03' }],
])('%s', (line, cells, more) => expect(getGLP1StreakMotivation(behavior(cells, more))).toBe(line));

test('the next occurrence and the best streak stand under it', () => {
  const next = { nextOccurrenceDate: '2025-03-03', longestStreakCount: 1 };
  expect(getGLP1NextOccurrenceLine(behavior(GAP, next))).toBe('Next dose Mon, Mar 3');
  expect(getGLP1NextOccurrenceLine(behavior({ '2025-03-01': 'held' }, next))).toBeNull();
  expect(getGLP1BestStreakLine(behavior(GAP, next))).toBe('Best so far 1 dose');
});

test.each([
  ['unavailable', 'pending', false, true],
  ['done_today', 'held', true, true],
  ['due_today', 'pending', true, false],
  ['off_schedule', 'missed', true, true],
  ['schedule_only', 'missed', true, false],
])('a row offers what fits: %s', (state, today, isAvailable, canLogNow) =>
  expect(getGLP1RowActionState(behavior({ '2025-03-01': today }, { isAvailable }), canLogNow)).toBe(state),
);

test('of several milestones in one step the highest counts', () => {
  expect(findCrossedGLP1Milestone(2, 15, [3, 7, 14, 30])).toBe(14);
  expect(findCrossedGLP1Milestone(7, 7, [7])).toBeNull();
});
