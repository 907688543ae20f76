/*
 * Checks that a saved answer reaches the cache of the demographics query by way of the mutation
 * itself. One hook reads the query and hands out the mutation on the app's own queryClient, and
 * later readings are made to fail, so that only the mutation's answer can supply the new value.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { queryClient } from '@/data/backend/queryClient';
import { doLogin } from '@/data/start-up/doLogin';
import { withStandIn } from '@test/withStandIn';

import { useGetDemographicsQuery } from './useGetDemographicsQuery';
import { useSetDemographicsMutation } from './useSetDemographicsMutation';

const standIn = withStandIn();

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

test('the next question begins with what was just saved, also when the answers cannot be loaded again', async () => {
  await doLogin('ann@example.com', 'sample-password');
  const { result } = renderHook(
    () => ({ stored: useGetDemographicsQuery().data, save: useSetDemographicsMutation().mutateAsync }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.stored).toBeDefined());
  const { sex } = result.current.stored ?? {};
  standIn().fail({ on: 'GetDemographicsData', code: 'NOT_FOUND', times: 99 });
  await act(() => result.current.save({ activityLevel: 'very_active' }));
  // `sex` was not sent, so finding it unchanged shows that the cache got the whole stored record
  // and not just the input.
  await waitFor(() => expect(result.current.stored).toMatchObject({ activityLevel: 'very_active', sex }));
});
