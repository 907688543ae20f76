import '@test/signedOutPhone';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { queryClient } from '@/data/backend/queryClient';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { withStandIn } from '@test/withStandIn';

import { useCheckInConfigInit } from './useCheckInConfigInit';
import { toggleCheckInEnabled, useCheckInConfigStore } from './useCheckInConfigStore';
import { useCheckInConfigSync } from './useCheckInConfigSync';

const standIn = withStandIn();
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
const getEntry = (isEnabled: boolean) =>
  useCheckInConfigStore.getState().configs.find(({ enabled }) => enabled === isEnabled)!;

test('a choice that was saved stays when it cannot be loaded anew', async () => {
  await signInWithPassword('ann@example.com', 'sample-password');
  const { result } = renderHook(() => ({ ...useCheckInConfigInit(), ...useCheckInConfigSync() }), {
    wrapper,
  });
  await waitFor(() => expect(result.current.isInitialized).toBe(true));
  const added = getEntry(false);
  const dropped = getEntry(true);
  act(() => [added, dropped].forEach(toggleCheckInEnabled));

  standIn().fail({ on: 'GetUserCheckInConfiguration', status: 502 });
  await act(async () => expect(await result.current.syncWithBackend()).toBe(true));
  expect(useCheckInConfigStore.getState()).toMatchObject({
    isDirty: false,
    configs: expect.arrayContaining([
      expect.objectContaining({ id: added.id, enabled: true }),
      expect.objectContaining({ id: dropped.id, enabled: false }),
    ]),
  });
});
