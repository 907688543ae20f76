/*
 * Runs the hook on the shared query client with a question that first answers and then rejects.
 * React Query itself would keep 'kit' through the failed refetch; the hook must give null instead.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { queryClient } from './queryClient';
import { useQueryWithCallbacks } from './useQueryWithCallbacks';

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

test('a query tells of its success, and of a failure that hides what it had before', async () => {
  const ask = jest.fn(async () => 'kit');
  // Made outside the rendered function, so they stay the same between renders and do not set off
  // the effects again.
  const calls = { onSuccess: jest.fn(), onError: jest.fn() };
  // Without `retry: false` the failure would show only after further attempts.
  const query = { queryKey: ['kit'], queryFn: ask, retry: false, ...calls };
  const { result } = renderHook(() => useQueryWithCallbacks(query), { wrapper });
  await waitFor(() => expect(result.current.data).toBe('kit'));
  expect(calls.onSuccess).toHaveBeenCalledTimes(1);

  ask.mockRejectedValue(new Error('sold out'));
  await queryClient.invalidateQueries({ queryKey: ['kit'] });
  await waitFor(() => expect(result.current.data).toBeNull());
  expect(calls.onError).toHaveBeenCalledTimes(1);
});
