/*
 * Checks when useTodaysDose calls the day's dose known. Each run refuses one of the two requests
 * on the first load, lets a refetch succeed and then refuses the same request again. Only the
 * failure that comes before any data may leave isKnown false; after a later one the earlier data
 * still stands.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { queryClient } from '@/data/backend/queryClient';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';
import { delay } from '@/lib/promiseHelper';
import { withStandIn } from '@test/withStandIn';

import { useTodaysDose } from './useTodaysDose';

const standIn = withStandIn();
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

test.each(['GetUserCheckInConfiguration', 'CheckInGetUserResponsesV2'])(
  "without an answer to %s the day's dose is not known; once it is, a failure changes nothing",
  async (name) => {
    // Both runs share this client, so answers cached by the first could make the second start out
    // as known.
    queryClient.clear();
    // A retry could succeed after the refusal and hide the failed first load.
    queryClient.setDefaultOptions({ queries: { retry: false } });
    await signInWithPassword('cleo@example.com', 'sample-password');
    const refuse = () => standIn().fail({ on: name, code: 'FORBIDDEN' });
    // A refusal is used up by the first load: the refetch further down succeeds without any reset.
    refuse();
    const { result } = renderHook(() => useTodaysDose(getTodaysDateFormatted()), { wrapper });
    await waitFor(() => expect(queryClient.isFetching()).toBe(0));
    expect(result.current.isKnown).toBe(false);
    await act(() => queryClient.refetchQueries());
    await waitFor(() => expect(result.current).toMatchObject({ isKnown: true, isDoseDay: true }));
    refuse();
    await act(async () => {
      await queryClient.refetchQueries();
      await delay(0);
    });
    // Shows that the second refusal really reached a query; otherwise the last expectation would
    // prove nothing.
    expect(
      queryClient
        .getQueryCache()
        .getAll()
        .some(({ state }) => state.status === 'error'),
    ).toBe(true);
    expect(result.current).toMatchObject({ isKnown: true, isDoseDay: true });
  },
);
