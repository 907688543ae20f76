import '@test/signedOutPhone';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { queryClient } from '@/data/backend/queryClient';
import { doLogin } from '@/data/start-up/doLogin';
import { MeProvider } from '@/data/user/MeProvider';
import { useMe } from '@/data/user/useMe';
import * as notices from '@/lib/notices';
import { withStandIn } from '@test/withStandIn';

import { useGetLatestCGMOrder } from './sensorOrders';
import { useOrderKit } from './useOrderKit';

const standIn = withStandIn();

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <MeProvider>{children}</MeProvider>
  </QueryClientProvider>
);

test('a kit that was bought is never called a failed order, though its answer was lost', async () => {
  const show = jest.spyOn(notices, 'showNotice').mockImplementation(() => {});
  await act(() => doLogin('ann@example.com', 'sample-password'));
  const { result } = renderHook(
    () => {
      const { data, refetch } = useGetLatestCGMOrder();
      return {
        latest: data,
        me: useMe().me,
        ...useOrderKit({ onEnd: () => {}, refetchOnPurchase: refetch }),
      };
    },
    { wrapper },
  );
  await waitFor(() => expect(result.current.me && result.current.latest?.type).toBe('us_cgm_order'));

  standIn().fail({ on: 'CreateAdhocCgmOrder', offline: true });
  act(() => result.current.order());
  await waitFor(() => expect(show).toHaveBeenCalledWith(expect.objectContaining({ type: 'error' })));

  standIn().fail({ on: 'CreateAdhocCgmOrder', offline: true, afterWork: true });
  act(() => result.current.order());
  await waitFor(() => expect(show).toHaveBeenCalledTimes(2));
  expect(show).toHaveBeenLastCalledWith({ text1: 'Successfully placed an order' });
  await waitFor(() => expect(result.current.latest?.type).toBe('us_adhoc_cgm_order'));
});
