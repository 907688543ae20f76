/*
 * Checks how weights are written and follows entered ones from the mutation to the hooks that show
 * them. After a login the mutation stores a weight and starts a pull of the day statistics, from
 * which the hooks read the weight live. They are rendered with the same `queryClient` that the
 * refetch after an entry invalidates, so its effects reach them.
 */
import '@test/signedOutPhone';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { subDays } from 'date-fns/subDays';
import type { ReactNode } from 'react';

import { queryClient } from '@/data/backend/queryClient';
import { useCheckInsDataForProgramsSupportedTypes } from '@/data/check-ins/useCheckInsDataForProgramsSupportedTypes';
import { database } from '@/data/dbConfig/database';
import { CheckInType } from '@/data/gql/enums';
import { doLogin } from '@/data/start-up/doLogin';
import { setSyncControlFlag } from '@/data/syncControl/setSyncControlFlag';
import { SyncControlFlags } from '@/data/syncControl/SyncControlFlags';
import { getClientDate, getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';
import { withStandIn } from '@test/withStandIn';

import { formatWeightForDisplay, formatWeightValue } from './formatWeight';
import { useLatestWeight } from './useLatestWeight';
import { useMostRecentWeightData } from './useMostRecentWeightData';
import { useUpdateUserCurrentWeight, weightCheckInImportMutation } from './useUpdateUserCurrentWeight';

const standIn = withStandIn();
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

// Halves go up, also where the number has no exact binary form: 170.05 gives 170.1. 170.04 falls
// to 170 and loses its decimal, and 99.95 carries over to 100.
test.each([
  [170, '170'],
  [170.04, '170'],
  [170.05, '170.1'],
  [170.25, '170.3'],
  [99.95, '100'],
  [185.5, '185.5'],
])('%d pounds are written as %s', (value, text) => {
  expect(formatWeightValue(value)).toBe(text);
  expect(formatWeightForDisplay(value, 'lbs')).toBe(`${text} lbs`);
});

test('an entered weight is the weigh-in of its day', async () => {
  await doLogin('ann@example.com', 'sample-password');
  const { result } = renderHook(
    () => ({
      day: useCheckInsDataForProgramsSupportedTypes(getTodaysDateFormatted(), { includeExpired: true }),
      update: useUpdateUserCurrentWeight(),
    }),
    { wrapper },
  );
  // Reads `result.current` at each call, since every render replaces it; a value kept from before
  // the entry would stay incomplete.
  const getWeighIn = () => result.current.day.checkIns.find(({ type }) => type === CheckInType.Weight);
  // Waits for a weigh-in that is loaded and still open, as one not loaded yet gives undefined and
  // not false. Only then does the later true show that the entry completed it.
  await waitFor(() => expect(getWeighIn()?.isComplete).toBe(false));
  await act(() => result.current.update.mutateAsync({ timestamp: Date.now(), value: 160 }));
  await waitFor(() => expect(getWeighIn()?.isComplete).toBe(true));
});

test('a weight of months ago is found on a phone that has only the latest month', async () => {
  await doLogin('ben@example.com', 'sample-password');
  // Pulls cover 31 days each: today to 30 days ago, then 31 to 61, then 62 to 92. At 70 days the
  // weight is found only by the third.
  const weighedAt = subDays(new Date(), 70);
  const entering = renderHook(useUpdateUserCurrentWeight, { wrapper });
  await act(() => entering.result.current.mutateAsync({ timestamp: weighedAt.getTime(), value: 212 }));
  // Empties the phone's database while the backend keeps the weight, so that the hook has to ask
  // for it.
  await database.write((writer) => writer.reset());
  // The start lies 79 days back. After two pulls the search stands at 62 days ago, which is not
  // before the start, so it goes on to the third.
  await setSyncControlFlag(
    SyncControlFlags.USER_STARTED_AT,
    subDays(weighedAt, 9).getTime(),
    database.resets,
  );
  const { result } = renderHook(useLatestWeight, { wrapper });
  const latest = { value: 212, date: getClientDate(weighedAt), unit: 'lbs' };
  await waitFor(() => expect(result.current).toMatchObject({ data: latest, isPending: false }));
});

test('a weigh-in begins with what another phone has entered today, or with the known weight after a failure', async () => {
  await doLogin('ben@example.com', 'sample-password');
  const { result: known } = renderHook(
    () => ({ latest: useMostRecentWeightData(), update: useUpdateUserCurrentWeight() }),
    { wrapper },
  );
  const yesterday = subDays(new Date(), 1).getTime();
  await act(() => known.current.update.mutateAsync({ timestamp: yesterday, value: 190 }));
  // 190 has to be known on this phone before the next step, as it is what remains to be shown when
  // the backend fails.
  await waitFor(() => expect(known.current.latest?.value).toBe(190));
  // Goes to the backend without the hook, so no refetch follows and this phone does not hear of
  // the 181, just as if another one had sent it.
  await weightCheckInImportMutation([{ clientDate: getTodaysDateFormatted(), value: 181 }]);

  const getFirstWeight = async () => {
    // Mounts the hook anew for each call, because it waits for an answer that came after its own
    // mount. The result is read before unmounting, and a loading error would give false in place
    // of a weight.
    const { result, unmount } = renderHook(() => useLatestWeight({ isForEntry: true }), { wrapper });
    await waitFor(() => expect(result.current.isPending).toBe(false));
    const { data, isLoadingError } = result.current;
    unmount();
    return !isLoadingError && data?.value;
  };
  // A single failure, used up by the first mount, which falls back to the known 190. The request
  // of the second mount goes through and brings 181.
  standIn().fail({ on: 'PaginatedDayStatsInRange', status: 502, times: 1 });
  expect(await getFirstWeight()).toBe(190);
  expect(await getFirstWeight()).toBe(181);
});

test('an entered weight comes back as the latest one', async () => {
  await doLogin('ben@example.com', 'sample-password');
  const { result } = renderHook(
    () => ({ latest: useMostRecentWeightData(), update: useUpdateUserCurrentWeight() }),
    { wrapper },
  );
  // The value is sent as entered and rounded only where it is read, so 180.46 comes back as 180.5.
  await act(() => result.current.update.mutateAsync({ timestamp: Date.now(), value: 180.46 }));
  const latest = { value: 180.5, date: getTodaysDateFormatted(), unit: 'lbs' };
  await waitFor(() => expect(result.current.latest).toEqual(latest));
});
