/*
 * Tests the settings from the hooks through to a test backend. Two tests fix single cases: a
 * reload that fails after a save, and a configuration that was changed elsewhere. The last one
 * makes random edits and saves over a line that fails at random, and after each save compares what
 * the backend holds with what the store wanted. Its draws come from a seeded generator, so a
 * failing run can be tried again.
 */
import '@test/signedOutPhone';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { queryClient } from '@/data/backend/queryClient';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { resetMemberData } from '@/lib/memberData';
import { createRandom } from '@test/openPhone';
import { withBadLine } from '@test/withBadLine';
import { withStandIn } from '@test/withStandIn';

import { toConfigurationInput } from './CheckInConfigEntry';
import { type CheckInSchedule, TIME_OF_DAY_TO_API, timeOfDayTimes } from './checkInSchedules';
import { SetCheckInConfiguration } from './graphql/SetCheckInConfiguration';
import { findSchedule } from './scheduleChanges';
import { useCheckInConfigInit } from './useCheckInConfigInit';
import {
  discardChanges,
  setCheckInTimeOfDay,
  toggleCheckInEnabled,
  useCheckInConfigStore,
} from './useCheckInConfigStore';
import { useCheckInConfigSync } from './useCheckInConfigSync';
import { getUserCheckInConfigurationQuery } from './useCheckInConfigurations';
import { useSetCheckInConfigurationMutation } from './useSetCheckInConfigurationMutation';

// RUNS asks for more, and SEED for others.
const RUNS = Number(process.env.RUNS ?? 5);
/**
 * Each run adds its number to this: with the default of 1, run 3 uses seed 4, and SEED=4 RUNS=1
 * starts with that one.
 */
const FIRST_SEED = Number(process.env.SEED ?? 1);
const STEPS = 12;
const FAILURES = 0.3;

const standIn = withStandIn();
let random = createRandom(1);
/**
 * The arrow looks up random at each call, so the line follows the generator that a run puts in
 * place. Passing random itself would tie it to the first one.
 */
const line = withBadLine(FAILURES, () => random());
/**
 * A whole number from 0 to count - 1, as long as random() stays below 1: 0.6 with a count of 4
 * gives 2.
 */
const below = (count: number) => Math.floor(random() * count);
const pick = <T,>(list: readonly T[]): T => list[below(list.length)] as T;

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
const getEntries = () => useCheckInConfigStore.getState().configs;
const getEntry = (wanted: string) => getEntries().find(({ id }) => id === wanted)!;

/**
 * Loading and saving hooks are mounted together because they work on the same store. Returns once
 * the store has been filled.
 */
async function openSettings() {
  await signInWithPassword('ann@example.com', 'sample-password');
  const settings = renderHook(
    () => ({
      ...useCheckInConfigInit(),
      ...useCheckInConfigSync(),
      change: useSetCheckInConfigurationMutation().mutateAsync,
    }),
    { wrapper },
  );
  await waitFor(() => expect(settings.result.current.isInitialized).toBe(true));
  return settings;
}

test('what was saved stays when it cannot be loaded anew', async () => {
  const { result } = await openSettings();
  await act(async () =>
    result.current.change((present) => {
      // Set only when the callback has the present configuration, so the failures hit the loads
      // that follow and not what this change is built on.
      standIn().fail({ on: 'GetUserCheckInConfiguration', status: 502, times: 9 });
      return present.filter(({ checkIn }) => checkIn.id !== 'water').map(toConfigurationInput);
    }),
  );
  await waitFor(() => expect(getEntry('water').enabled).toBe(false));
  expect(getEntry('weight').enabled).toBe(true);
});

test('a save changes what the member has changed here, and nothing that she has got elsewhere since', async () => {
  const { result } = await openSettings();
  const present = await act(getUserCheckInConfigurationQuery);
  act(() => toggleCheckInEnabled(getEntry('protein')));
  const elsewhere = { checkIn: { id: 'zadu' }, schedules: [] };
  const input = [...present, elsewhere].map(toConfigurationInput);
  // Goes past the hooks, so the store has not been told of zadu when the sync begins.
  await act(() => graphqlRequestClient.request(SetCheckInConfiguration, { input }));
  await act(() => result.current.syncWithBackend());
  const ids = (await act(getUserCheckInConfigurationQuery)).map(({ checkIn }) => checkIn.id);
  // The order counts too: what was there, then the addition from elsewhere, then the one made
  // here.
  expect(ids).toEqual([...present.map(({ checkIn }) => checkIn.id), 'zadu', 'protein']);
});

/** The check-ins that are on, with the times at which they are due. */
const describeChoice = (choice: readonly { id: string; schedules: readonly CheckInSchedule[] }[]) =>
  choice
    .map(({ id, schedules }) => `${id} ${String(findSchedule(schedules, 'timetable')?.activeAt)}`)
    .sort()
    .join(', ');
const readBackend = async () =>
  describeChoice(
    (await act(getUserCheckInConfigurationQuery)).map(({ checkIn, schedules }) => ({
      ...checkIn,
      schedules,
    })),
  );
/**
 * Has the form of readBackend, so the two compare as plain strings. Entries that are off are left
 * out, as the backend lists only chosen ones.
 */
const readStore = () => describeChoice(getEntries().filter(({ enabled }) => enabled));

function edit(): string {
  const entry = pick(getEntries());
  // A check-in that is off can only be taken. One that is on is dropped about half of the time,
  // and otherwise gets a picked time.
  if (!entry.enabled || random() < 0.5) {
    act(() => toggleCheckInEnabled(entry));
    // The entry is from before the toggle, so enabled means that it has just been dropped.
    return `${entry.enabled ? 'drop' : 'take'} ${entry.id}`;
  }
  const time = pick(Object.keys(TIME_OF_DAY_TO_API) as (keyof typeof timeOfDayTimes)[]);
  act(() => setCheckInTimeOfDay(entry, time));
  return `${entry.id} in the ${time}`;
}

test(
  `no check-in is lost or doubled, whatever fails (first seed ${FIRST_SEED})`,
  async () => {
    for (let run = 0; run < RUNS; run++) {
      random = createRandom(FIRST_SEED + run);
      // Sign-in, loads and readings go over a good line; it turns bad only around a save.
      line.isGood = true;
      queryClient.clear();
      await resetMemberData();
      // The cache and the member's data are emptied above; this empties what an earlier run wrote
      // to the backend.
      standIn().world.written.diaries = {};
      const { result, unmount } = await openSettings();
      const steps: string[] = [];
      // Run and steps stand on both sides, so they never cause a failure but are printed with one.
      const check = (choice: string, ...allowed: string[]) =>
        expect({ run, steps, choice: allowed.includes(choice) || { choice, allowed } }).toEqual({
          run,
          steps,
          choice: true,
        });

      let stored = await readBackend();
      for (let step = 0; step < STEPS; step++) {
        steps.push(edit());
        // Read before the edit that may come meanwhile, which is not part of this save.
        const wanted = readStore();
        line.isGood = false;
        let saving: Promise<boolean> | undefined;
        // The promise is kept and not awaited, so this act can end while the save is under way and
        // leave room for another edit.
        await act(async () => void (saving = result.current.syncWithBackend()));
        if (random() < 0.3) steps.push(`meanwhile ${edit()}`);
        let isSaved = false;
        await act(async () => void (isSaved = (await saving) ?? false));
        line.isGood = true;
        steps.push(isSaved ? 'saved' : 'not saved');
        const present = await readBackend();
        // A save that reports failure may have arrived all the same, so the old choice and the
        // wanted one both pass, but no mixture. After a reported success only the wanted one does.
        check(present, wanted, ...(isSaved ? [] : [stored]));
        stored = present;
        if (!isSaved && random() < 0.2) {
          steps.push('discarded');
          act(discardChanges);
          // The store goes back through the effect of useCheckInConfigInit and not within
          // discardChanges, so the check has to wait.
          await waitFor(() => check(readStore(), stored));
        }
      }
      const last = readStore();
      // Over a good line this save has to succeed and bring along what earlier failures left
      // behind.
      await act(async () => expect(await result.current.syncWithBackend()).toBe(true));
      check(await readBackend(), last);
      expect(useCheckInConfigStore.getState().isDirty).toBe(false);
      unmount();
    }
  },
  30_000 + RUNS * 3000,
);
