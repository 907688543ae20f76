import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { queryClient } from '@/data/backend/queryClient';
import { doLogin } from '@/data/start-up/doLogin';
import { withStandIn } from '@test/withStandIn';

import { useHealthProfileValuesQuery } from './useHealthProfileValuesQuery';
import { useSetHealthProfileValuesMutation } from './useSetHealthProfileValuesMutation';

const standIn = withStandIn();

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

test('the next question begins with what was just saved, also when the profile cannot be loaded again', async () => {
  await doLogin('ann@example.com', 'sample-password');
  const { result } = renderHook(
    () => ({
      profile: useHealthProfileValuesQuery().data,
      save: useSetHealthProfileValuesMutation().mutateAsync,
    }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.profile).toBeDefined());
  const { dietApproach } = result.current.profile ?? {};
  standIn().fail({ on: 'GetHealthProfileValues', code: 'NOT_FOUND' });
  await act(() => result.current.save({ sleepHours: '5-6' }));
  await waitFor(() => expect(result.current.profile).toMatchObject({ dietApproach, sleepHours: '5-6' }));
});
