/*
 * Checks that a change of several habits ends whole or not at all, even when requests fail or the
 * app closes half-way. One group of tests breaks a chosen request and compares the backend's
 * habits with OLD or NEW. The other leaves a change half done, restarts with only the stored note,
 * and looks at what `finishHabits` or `takeBackHabitsOfLastRun` makes of it. Failures set up by a
 * test must be healed before it reads the habits.
 */
import { queryClient } from '@/data/backend/queryClient';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { markSignOut } from '@/lib/auth/watchSignOut';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';
import { resetMemberData } from '@/lib/memberData';
import { delay } from '@/lib/promiseHelper';
import { AppStorage } from '@/lib/storage/AppStorage';
import { withStandIn } from '@test/withStandIn';

import { getCachedHabitConfigurations } from './cachedHabits';
import { changeHabits } from './changeHabits';
import { getTargetsForDayQuery } from './getTargetsForDayQuery';
import { type HabitChange, sendHabitChange } from './habitTargetMutations';
import { finishHabits, takeBackHabitsOfLastRun } from './writeHabitsInTurn';

const standIn = withStandIn();
const today = getTodaysDateFormatted();

/**
 * The order counts as well, because the lists are compared entry by entry. Taking a change back
 * must therefore restore each habit's place.
 */
const OLD = [
  'total_protein 70',
  'total_fiber 25',
  'step_count 7000',
  'water_intake 24',
  'strenuous_workouts 2',
];
const NEW = ['total_fiber 30', 'sleep_duration 25200000', 'water_intake 64', 'strenuous_workouts 2'];

/**
 * With `true` the answer also holds habits that are not among the rings, such as `water_intake`.
 */
async function readHabits() {
  const habits = await getTargetsForDayQuery(today, true);
  return habits.map(({ metricType, targetValue }) => `${metricType} ${targetValue}`);
}
/**
 * Five changes make five writes, additions first. `strenuous_workouts` is not named and has to
 * stay as it is.
 */
const change = () =>
  changeHabits(() => [
    { metric: 'total_fiber', target: 30, priority: 1 },
    { metric: 'sleep_duration', target: 25_200_000, priority: 2 },
    { metric: 'water_intake', target: 64, priority: 3 },
    { metric: 'total_protein' },
    { metric: 'step_count' },
  ]);

/** Does something to one of the requests that follow, the first of which has the number 0. */
function disturb(number: number, how: string): void {
  const line = globalThis.fetch;
  let count = 0;
  globalThis.fetch = async (...request) => {
    // With number 2, requests 0 and 1 pass and the third is disturbed.
    if (count++ !== number) return line(...request);
    // Put back before the fault, so that just one request suffers and those that take the change
    // back get through.
    globalThis.fetch = line;
    if (how === 'refused') return new Response('', { status: 500 });
    // The backend has carried out the write, but the app sees the same error as if it had never
    // arrived.
    if (how === 'lost on its way back') await line(...request);
    throw new TypeError('Network request failed');
  };
}

beforeEach(async () => {
  queryClient.clear();
  await resetMemberData();
  standIn().world.written.diaries = {};
  await signInWithPassword('ann@example.com', 'sample-password');
});

/**
 * Request 0 reads the present habits, and these are the writes of `change` that follow it.
 */
const WRITES = [1, 2, 3, 4, 5];
test.each([
  // A lost question is asked once more.
  [0, 'refused'] as const,
  ...WRITES.flatMap((number) => ['refused', 'lost on its way'].map((how) => [number, how] as const)),
])('with request %i %s the old habits stay, and a second try completes the change', async (number, how) => {
  // What the screens show must not move either, so the cached habits are kept for comparison.
  const shown = getCachedHabitConfigurations();
  disturb(number, how);
  await expect(change()).rejects.toThrow(/Code: 500|Network request failed/);
  expect(await readHabits()).toEqual(OLD);
  expect(getCachedHabitConfigurations()).toEqual(shown);
  await change();
  expect(await readHabits()).toEqual(NEW);
});

test.each(WRITES)('with only the answer to request %i lost the change is complete', async (number) => {
  disturb(number, 'lost on its way back');
  // It must not reject: a write that took effect counts as done even without its answer.
  await change();
  expect(await readHabits()).toEqual(NEW);
});

test('a habit that the backend does not take back keeps none of the others from being changed', async () => {
  const refuse = () => standIn().fail({ on: 'ConfigureTarget', code: 'No longer offered', times: 99 });
  const changed = changeHabits(
    () => [{ metric: 'total_fiber', target: 30, priority: 1 }],
    async () => {
      // Refused only from here on, so the new fiber target is written first and then cannot be set
      // back to 25.
      refuse();
      throw new Error('The program was refused');
    },
  );
  await expect(changed).rejects.toThrow('The program was refused');
  standIn().heal();
  refuse();
  // Removing a habit does not need the refused operation, so it shows whether the stuck fiber
  // target blocks other changes.
  await changeHabits(() => [{ metric: 'step_count' }]);
  expect(await readHabits()).not.toContain('step_count 7000');
  standIn().heal();
});

/** Closes the app and opens it again. It knows only what it has stored. */
async function restart(changeNote = (note: object): object => note) {
  // Read before the reset and written back after it, as the one thing that the new start inherits.
  // `changeNote` lets a test alter it on the way.
  const note = AppStorage.getString('unfinishedHabits');
  markSignOut();
  await resetMemberData();
  if (note) AppStorage.setString('unfinishedHabits', JSON.stringify(changeNote(JSON.parse(note))));
}

const SLEEP_IN: HabitChange = { metric: 'sleep_duration', target: 25_200_000, priority: 3 };
const STEPS_OUT: HabitChange = { metric: 'step_count' };
/**
 * Sleep goes in before steps go out, so a cut between the two leaves four rings instead of two.
 */
const exchange = (andThen?: () => Promise<unknown>) => changeHabits(() => [SLEEP_IN, STEPS_OUT], andThen);

/** Leaves the member with a fourth ring, which could not be taken back. */
async function exchangeHalf() {
  // Both the removal of steps and the taking back of sleep need `RemoveTarget`, so neither can
  // happen.
  standIn().fail({ on: 'RemoveTarget', offline: true, times: 999 });
  await expect(exchange()).rejects.toThrow('Network request failed');
  standIn().heal();
}

// Sleep is taken back only when a fourth ring would remain. If another phone has dropped fiber,
// protein, steps and sleep are three, and sleep stays.
test.each<[who: string, changes: HabitChange[], loops: string[]]>([
  ['nobody', [], ['total_protein', 'total_fiber', 'step_count']],
  ['another phone in the same way', [STEPS_OUT], ['total_protein', 'total_fiber', 'sleep_duration']],
  [
    'another phone with another target',
    [{ ...SLEEP_IN, target: 28_800_000 }, STEPS_OUT],
    ['total_protein', 'total_fiber', 'sleep_duration'],
  ],
  [
    'another phone by dropping another habit',
    [{ metric: 'total_fiber' }],
    ['total_protein', 'step_count', 'sleep_duration'],
  ],
])('after a new start, a change that was cut half-way and completed by %s', async (_, changes, loops) => {
  await exchangeHalf();
  await restart();
  for (const change of changes) await sendHabitChange(change);
  expect(await finishHabits()).toBe(true);
  const habits = await getTargetsForDayQuery(today, false);
  expect(habits.map(({ metricType }) => metricType).toSorted()).toEqual(loops.toSorted());
});

test('a whole change that was called failed goes back in the same run, and stands after a new start', async () => {
  const fail = async () => {
    // Everything fails from the moment all habits are written, so the change cannot be taken back
    // at once either.
    standIn().fail({ on: '*', offline: true, times: 999 });
    throw new Error('No answer');
  };
  const attempt = async () => {
    await expect(exchange(fail)).rejects.toThrow('No answer');
    standIn().heal();
  };
  await attempt();
  await finishHabits();
  expect(await readHabits()).toEqual(OLD);
  await attempt();
  // With `hasMore` false the note speaks of habits alone. All of them were written, so the new
  // start leaves them standing.
  await restart((note) => ({ ...note, hasMore: false }));
  await finishHabits();
  expect(await readHabits()).not.toContain('step_count 7000');
});

const HOUR_MS = 60 * 60_000;
// Giving up takes both a backend that answers with a fault and a change that is an hour old or of
// unknown age. Being offline never counts, however old the change is.
test.each([
  ['an hour', 'breaks down', { status: 502 }, { begunAt: Date.now() - HOUR_MS - 1 }, true],
  ['an unknown time', 'breaks down', { status: 502 }, { begunAt: undefined, mustGoBack: true }, true],
  ['a moment', 'breaks down', { status: 502 }, {}, false],
  ['an hour', 'does not answer', { offline: true }, { begunAt: Date.now() - HOUR_MS - 1 }, false],
])(
  'after %s, a backend that %s lets other habits be changed: %#',
  async (_when, _how, fault, note, isFree) => {
    await exchangeHalf();
    await restart((kept) => ({ ...kept, ...note }));
    standIn().fail({ on: 'RemoveTarget', ...fault, times: 999 });
    expect(await finishHabits()).toBe(isFree);
    standIn().heal();
    // What is not given up goes back as soon as that works.
    await finishHabits();
    // Sleep remains exactly where the change was given up; otherwise the second attempt has
    // removed it.
    expect((await readHabits()).includes('sleep_duration 25200000')).toBe(isFree);
  },
  20_000,
);

test('a request of the closed app that still arrives after the new start leaves no fourth ring', async () => {
  await exchangeHalf();
  await restart((note) => ({ ...note, begunAt: Date.now() - 14_000 }));
  // Takes sleep out, as if the closed app's request had not arrived yet.
  await sendHabitChange({ metric: SLEEP_IN.metric });
  const start = takeBackHabitsOfLastRun();
  await delay(300);
  // The late request arrives while the new start is still at work, which has to notice sleep and
  // remove it again.
  await sendHabitChange(SLEEP_IN);
  await start;
  expect(await readHabits()).toEqual(OLD);
});
