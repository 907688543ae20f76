/*
 * Runs the hooks that save, change and delete logs, meals and ignored glucose against a simulated
 * backend, with the real local database between them. Tests make the backend refuse, drop or delay
 * an answer, and then look at three places: the requests that were sent, the rows on the phone and
 * the toast. Much of the work goes on after a mutation has ended, so most checks wait for a
 * result, and checks that something did not happen wait a while first. The local database, the
 * toast and the list of requests start empty in each test.
 */
import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { useCreateFoodLogWithMacros } from '@/components/food/useCreateFoodLogWithMacros';
import { useDeleteFoodLogWithMacros } from '@/components/food/useDeleteFoodLogWithMacros';
import { useUpdateFoodLogWithMacros } from '@/components/food/useUpdateFoodLogWithMacros';
import { useDismissAnomaly } from '@/data/anomalies/useDismissAnomaly';
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { queryClient } from '@/data/backend/queryClient';
import { database } from '@/data/dbConfig/database';
import type { LogSaveValues } from '@/data/entries/LogSaveValues';
import { useEntryById } from '@/data/entries/useEntryById';
import { useIgnoredGlucoseInRange } from '@/data/glucose/useIgnoredGlucoseInRange';
import { addIgnoredGlucose, readIgnoredGlucose } from '@/data/ignoredGlucose/addIgnoredGlucose';
import { getIgnoredGlucoseInRangeQuery } from '@/data/ignoredGlucose/getIgnoredGlucoseInRangeQuery';
import { DeleteExcludedTimeseries } from '@/data/ignoredGlucose/graphql/DeleteExcludedTimeseries';
import { syncIgnoredGlucoseAfterWrite } from '@/data/ignoredGlucose/syncIgnoredGlucoseAfterWrite';
import { useDeleteIgnoredGlucose } from '@/data/ignoredGlucose/useDeleteIgnoredGlucose';
import { findEntriesByNoteAndTypes } from '@/data/logs/logQueries';
import { createLogAndMarkItAsPending } from '@/data/logs/LogsWriter';
import { syncDailyData } from '@/data/sync-starts/syncDailyData';
import { Toast } from '@/design-system/toast/Toast';
import { useToastStore } from '@/design-system/toast/toastStore';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { markSignOut } from '@/lib/auth/watchSignOut';
import { onNotice } from '@/lib/notices';
import { delay } from '@/lib/promiseHelper';
import { atTime } from '@test/atTime';
import { withStandIn } from '@test/withStandIn';

import { useAddOrEditLog } from './useAddOrEditLog';

// It looks for 30 seconds, longer than any test lasts.
jest.mock('@/data/insights/pollForInsights', () => ({ pollForInsights: () => {} }));

const now = new Date('2025-06-18T12:00').getTime(); // a Wednesday
const standIn = withStandIn({ now: () => now });
const yesterdayNoon = new Date('2025-06-17T12:00').getTime();
/**
 * The requests since the list was last emptied that carry this operation name, oldest first.
 */
const asked = (operation: string) => standIn().requests.filter(({ name }) => name === operation);
const toast = () => useToastStore.getState().shown?.text1;

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>
    <NavigationContainer>{children}</NavigationContainer>
  </QueryClientProvider>
);
const render = <R,>(hook: () => R) => renderHook(hook, { wrapper }).result;
/** Ends when the hook has told of it, too. */
const run = (work: () => Promise<unknown>) =>
  act(async () => {
    // A refused mutation rejects here. The tests judge it by the toast and the requests, so the
    // rejection must not end them early.
    await work().catch(() => {});
    await delay(0);
  });
const save = async (values: LogSaveValues) => {
  const hook = render(() => useAddOrEditLog());
  await run(() => hook.current.mutateAsync(values));
};
const findLog = async (title: string, type: string) =>
  (await findEntriesByNoteAndTypes(title, [type]).fetch())[0];

/** Waits until the app asks for nothing more. Some pulls follow the others after a second. */
async function untilQuiet() {
  // With 3 requests before the wait and 5 after it, the loop goes round again; with 5 and still 5
  // it ends. The wait has to stay longer than the second after which some pulls follow.
  let before: number;
  do {
    before = standIn().requests.length;
    await delay(1200);
  } while (standIn().requests.length > before);
}

// Sends notices on to the toast store, which is where toast() reads them.
onNotice(Toast.show);
beforeAll(() => signInWithPassword('ann@example.com', 'sample-password'));
beforeEach(async () => {
  atTime(now);
  await database.write((writer) => writer.reset());
  useToastStore.setState({ shown: undefined });
  // Empties the same array in place, so the requests of the sign-in and of earlier tests are not
  // counted.
  standIn().requests.length = 0;
});

test('an exercise moved to the next day keeps its icon, and one sync runs for both days', async () => {
  const monday = new Date('2025-06-16T22:00').getTime();
  const tuesday = new Date('2025-06-17T07:00:01').getTime();
  await save({ type: 'EXERCISE', title: 'Swim', timestamp: monday });
  await waitFor(async () => expect((await findLog('Swim', 'EXERCISE'))?.payload).toContain('"icon":"pool"'));
  await waitFor(() => expect(toast()).toBe('Log successfully created'));
  // The sync of the creation has to be over, or its requests would be counted with those of the
  // move.
  await untilQuiet();
  standIn().requests.length = 0;

  const swim = await findLog('Swim', 'EXERCISE');
  // Neither title nor icon is passed, so both have to be kept from the stored log.
  await save({ id: swim!.pubId, type: 'EXERCISE', timestamp: tuesday, isTimeChange: true });
  await delay(300);
  expect(asked('UpdateLogs')).toHaveLength(0); // the form is still closing
  // toMatchObject also compares the length of an array, so exactly one pull for each of the two
  // days is allowed.
  await waitFor(() =>
    expect(asked('PaginatedAnomaliesInRange').map(({ variables }) => variables)).toMatchObject([
      { fromDate: '2025-06-16' },
      { fromDate: '2025-06-17' },
    ]),
  );
  expect(asked('UpdateLogs')).toHaveLength(1);
  const moved = await findLog('Swim', 'EXERCISE');
  expect(moved).toMatchObject({ timestamp: tuesday, payload: expect.stringContaining('"icon":"pool"') });
});

test('a form that was opened offline saves the same log after the backend has given it another id', async () => {
  // The count is high enough to keep the connection down through all attempts until heal is
  // called.
  standIn().fail({ on: '*', offline: true, times: 99 });
  await save({ type: 'NOTE', title: 'Tired', timestamp: now });
  const { pubId } = (await findLog('Tired', 'NOTE'))!;
  // Collects the error of each render. A render without one adds undefined, so a set of only
  // undefined at the end means that no error showed, not even while the id changed.
  const errors = new Set<string | undefined>();
  const followed = render(() => {
    const state = useEntryById(pubId);
    errors.add(state.error?.message);
    return state;
  });
  await waitFor(() => expect(followed.current.value?.id).toBe(pubId));
  await act(() => delay(600));

  standIn().heal();
  // A second save with the connection back. The next line waits until the first log has its new
  // id.
  await save({ type: 'NOTE', title: 'Another', timestamp: now });
  await waitFor(() => expect(followed.current.value?.id).not.toBe(pubId));
  // Uses the old id on purpose, as a form does that was opened before the change.
  await save({ id: pubId, type: 'NOTE', title: 'Wide awake', timestamp: now });
  await waitFor(() => expect(followed.current.value?.title).toBe('Wide awake'));
  await waitFor(() => expect(asked('UpdateLogs')).toHaveLength(1));
  // The request must name the new id, although the form passed the old one.
  expect(asked('UpdateLogs')[0]?.variables).toMatchObject({
    input: { entries: [{ id: followed.current.value?.id }] },
  });
  expect([...errors]).toEqual([undefined]);
});

test('what was saved just before a sign-out starts nothing after it', async () => {
  const hook = render(() => useAddOrEditLog());
  // The sign-out is marked as soon as the save resolves, before the log is sent.
  await run(() =>
    hook.current.mutateAsync({ type: 'NOTE', title: 'Tired', timestamp: now }).then(markSignOut),
  );
  // Sending starts some time after a save: the first test still sees no request after 300 ms.
  // Counting at once would therefore prove nothing.
  await delay(600);
  expect(asked('CreateLog')).toHaveLength(0);
});

const item = { name: 'Apple', provider: 'NUTRITIONIX' as const };
/**
 * Three items, which the success message below counts.
 */
const meal = { version: '1', log_timestamp: now, items: [item, item, item] };

test('a meal that the backend refuses is not called saved', async () => {
  const create = render(() => useCreateFoodLogWithMacros());
  // Holds for one request only; the same call goes through further down.
  standIn().fail({ on: 'CreateFoodLogWithMacros', code: 'FORBIDDEN' });
  await run(() => create.current.mutateAsync({ draft: '', meal }));
  await waitFor(() => expect(toast()).toBe('Error creating meal. Try again later.'));
  // Leaves time for a pull of the logs, which must not follow a refused meal.
  await delay(200);
  expect(asked('PaginatedLogsInRange')).toHaveLength(0);

  await run(() => create.current.mutateAsync({ draft: '', meal }));
  await waitFor(() => expect(toast()).toBe('Meal with 3 items created successfully'));
  await waitFor(async () => expect(await findLog('Apple', 'FOOD_WITH_MACROS')).toBeDefined());
});

test('a meal that was never sent is deleted on the phone alone, and cannot be changed on the backend', async () => {
  // Writes the log to the phone as pending, without a hook that would send it.
  await createLogAndMarkItAsPending({ type: 'FOOD_WITH_MACROS', title: 'Soup', timestamp: now });
  const { pubId } = (await findLog('Soup', 'FOOD_WITH_MACROS'))!;
  const update = render(() => useUpdateFoodLogWithMacros());
  // The id is known on the phone alone, so the change has to end in an error without a request.
  await run(() => update.current.mutateAsync({ updatedLogInput: { ...meal, logId: pubId } }));
  await waitFor(() => expect(toast()).toBe('Error updating meal. Please try again later.'));

  const remove = render(() => useDeleteFoodLogWithMacros());
  await run(() => remove.current.mutateAsync({ logId: pubId, logTimestamp: now }));
  expect(await findLog('Soup', 'FOOD_WITH_MACROS')).toBeUndefined();
  // The day's anomalies are pulled even though the deletion itself asked nothing of the backend.
  await waitFor(() => expect(asked('PaginatedAnomaliesInRange')).toHaveLength(1));
  for (const operation of ['CreateLog', 'DeleteLog', 'DeleteFoodLogWithMacros', 'UpdateFoodLogWithMacros'])
    expect(asked(operation)).toHaveLength(0);
});

test('pulls the anomalies of the day also when one could not be dismissed', async () => {
  standIn().fail({ on: 'DismissGlucoseAnomaly', code: 'FORBIDDEN' });
  const dismiss = render(useDismissAnomaly);
  // Both ends of the range are the same day, so a single pull is expected.
  await run(() => dismiss.current('7', ['2025-06-17', '2025-06-17']));
  expect(toast()).toBe('Error removing rapid glucose change.');
  await waitFor(() => expect(asked('PaginatedAnomaliesInRange')).toHaveLength(1));
});

test('an ignored stretch is deleted also when the answer is lost; one that stays is told of, and pulled', async () => {
  const startTime = new Date('2025-06-10T12:00').getTime();
  await addIgnoredGlucose(startTime, startTime + 3_600_000);
  const [range] = await readIgnoredGlucose(startTime);
  const remove = render(() => useDeleteIgnoredGlucose('test'));
  // Adding the stretch may already have caused pulls, so only the one after the refusal is
  // counted.
  const before = asked('PaginatedGlucoseExclusionsInRange').length;
  standIn().fail({ on: 'DeleteExcludedTimeseries', code: 'FORBIDDEN' });
  await run(() => remove.current(range!));
  expect(toast()).toBe('Error deleting ignored glucose range');
  await waitFor(() => expect(asked('PaginatedGlucoseExclusionsInRange')).toHaveLength(before + 1));

  useToastStore.setState({ shown: undefined });
  // The backend does delete the stretch, but its answer never arrives. The phone must take this as
  // done: no toast, and the row is gone.
  standIn().fail({ on: 'DeleteExcludedTimeseries', afterWork: true, offline: true });
  await run(() => remove.current(range!));
  expect(toast()).toBeUndefined();
  expect(await readIgnoredGlucose(startTime)).toEqual([]);
});

// Both rows give a function that returns a promise, so the test can start the pull and await it
// later.
test.each([
  ['SyncDailyData', syncDailyData],
  ['PaginatedGlucoseExclusionsInRange', async () => syncIgnoredGlucoseAfterWrite(yesterdayNoon)],
])('an older answer of %s that comes late does not take a newly ignored stretch away', async (name, pull) => {
  // The answer is fixed when the request comes in but arrives 500 ms later, so it knows nothing of
  // the stretch added in between.
  standIn().fail({ on: name, afterWork: true, delayMs: 500 });
  const older = pull();
  await waitFor(() => expect(asked(name)).toHaveLength(1));
  await delay(100); // the backend has read what it will answer
  await addIgnoredGlucose(yesterdayNoon, yesterdayNoon + 3_600_000);
  syncIgnoredGlucoseAfterWrite(yesterdayNoon);
  // Only now has the outdated answer been taken in. The check below has to come after it and after
  // the newer pull.
  await older;
  await untilQuiet();
  const [range] = await getIgnoredGlucoseInRangeQuery(yesterdayNoon, yesterdayNoon).fetch();
  expect(range).toBeDefined();
  // The reset before each test covers the local database, so the stretch is taken off the backend
  // here.
  await graphqlRequestClient.request(DeleteExcludedTimeseries, { id: range!.id });
});

test('a newly ignored stretch whose pull was refused comes to the screen that shows its day', async () => {
  // Mounted before the stretch exists, so it has to appear by an update of the open screen.
  const shown = render(() => useIgnoredGlucoseInRange(yesterdayNoon, yesterdayNoon + 1));
  await act(untilQuiet);
  await addIgnoredGlucose(yesterdayNoon, yesterdayNoon + 3_600_000);
  // Refuses the pull that follows the write. The test starts no second one by hand, and the
  // stretch must still show up.
  standIn().fail({ on: 'PaginatedGlucoseExclusionsInRange', status: 502 });
  act(() => syncIgnoredGlucoseAfterWrite(yesterdayNoon));
  await waitFor(() => expect(shown.current.value).toHaveLength(1));
});
