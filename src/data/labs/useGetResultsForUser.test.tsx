/*
 * Checks how useGetResultsForUser fills one visit from the cached results of all visits, while the
 * request is pending and after it has failed. Both tests seed the shared query client and replace
 * the GraphQL request.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { queryClient } from '@/data/backend/queryClient';

import { useGetResultsForUser } from './useGetResultsForUser';

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

test('a visit shows at once what is known of it; a new one is loading rather than without results', () => {
  // This promise never settles, so the assertions see the state before any answer.
  jest.spyOn(graphqlRequestClient, 'request').mockReturnValue(new Promise(() => {}));
  // An undefined visit id is the key of all results, from which the hook picks those of one visit.
  queryClient.setQueryData(['resultsForUser', undefined], [{ id: 'result', visitId: 'old' }]);
  const open = (visitId: string) =>
    renderHook(() => useGetResultsForUser(visitId), { wrapper }).result.current;
  expect(open('old').data).toHaveLength(1);
  expect(open('new')).toMatchObject({ data: undefined, isLoading: true });
});

test('the known results of a visit stay when newer ones cannot be had', async () => {
  jest.useFakeTimers(); // it is tried four times
  const request = jest.spyOn(graphqlRequestClient, 'request').mockRejectedValue(new Error('offline'));
  queryClient.setQueryData(['resultsForUser', undefined], [{ id: 'result', visitId: 'known' }]);
  const { result } = renderHook(() => useGetResultsForUser('known'), { wrapper });
  // waitFor moves the fake clock on itself, so the delays between the tries take no real time.
  await waitFor(() => expect(result.current.isFetching).toBe(false), { timeout: 15_000 });
  jest.useRealTimers();
  // Without this check the data could have stayed merely because nothing was asked for.
  expect(request).toHaveBeenCalled();
  expect(result.current.data).toHaveLength(1);
});
