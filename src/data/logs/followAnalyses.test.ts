/*
 * Drives a meal through `syncPendingLogs` and `syncLogs` and checks how often the phone looks
 * again for the end of its analysis. The long timers are caught in `waiting` instead of running,
 * and `look` sets them off one at a time. The clock `now` moves only by hand, so the analysis
 * stays open for as long as the test needs.
 */
import { database } from '@/data/dbConfig/database';
import { LogsSchema } from '@/data/dbConfig/LogsSchema';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { resetMemberData } from '@/lib/memberData';
import { delay } from '@/lib/promiseHelper';
import { atTime } from '@test/atTime';
import { withStandIn } from '@test/withStandIn';

import { createLogAndMarkItAsPending } from './LogsWriter';
import { syncLogs } from './syncLogs';
import { syncPendingLogs } from './syncPendingLogs';

// No photo waits in these tests.
jest.mock('@/platform/photoFile', () => ({}));
jest.mock('@/data/images/preloadImage', () => ({}));
// The day's sums have a second look of their own.
jest.mock('./changedDays', () => ({ noteChangedLogs: () => {}, readSumsOfChangedDays: () => {} }));

let now = new Date('2025-06-18T12:00').getTime();
withStandIn({ now: () => now });

/**
 * Equals the last pause in `followAnalyses`; a longer one there would run as a real timer and not
 * be caught.
 */
const LONGEST_PAUSE = 80_000;
const waiting: (() => void)[] = [];

/** Lets the next look come at once, if there is one. */
async function look() {
  const next = waiting.shift();
  next?.();
  await delay(300);
  return !!next;
}

beforeEach(() => {
  const { setTimeout } = globalThis;
  jest.spyOn(globalThis, 'setTimeout').mockImplementation((work, pause = 0) => {
    const isLook = pause >= 5000 && pause <= LONGEST_PAUSE;
    if (isLook) waiting.push(work);
    // A caught look still gets a real timer handle, from an empty timer, so `clearTimeout` works
    // on it. Shorter pauses, such as the 300 ms in `look`, run as usual.
    return setTimeout(isLook ? () => {} : work, isLook ? 0 : pause);
  });
});

test('a meal shows what it contains without a push message, and one that is never done is given up', async () => {
  atTime(now);
  await database.write((writer) => writer.reset());
  await signInWithPassword('ben@example.com', 'sample-password');
  await createLogAndMarkItAsPending(
    { type: 'FOOD_WITH_MACROS', timestamp: now },
    { description: 'two eggs' },
  );
  await syncPendingLogs();
  await syncLogs();
  const read = async () => (await database.query(LogsSchema).fetch()).map(({ machineState }) => machineState);
  expect(await read()).toEqual(['ANALYZING']);
  for (let looks = 0; looks < 5; looks++) {
    while (!waiting.length) await delay(20);
    await look();
  }
  // After five looks the count is past the last of the five pauses, so no sixth is planned.
  expect(await look()).toBe(false);

  // Forgets the counted looks, so the same log is followed again from the 5 second pause.
  await resetMemberData();
  await syncLogs();
  now += 5000;
  await look();
  expect(await read()).toEqual(['UNREVIEWED']);
  expect(await look()).toBe(false);
});
