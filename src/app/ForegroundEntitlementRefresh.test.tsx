import '@test/signedOutPhone';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, render, waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { queryClient } from '@/data/backend/queryClient';
import { useCheckInsDataForProgramsSupportedTypes } from '@/data/check-ins/useCheckInsDataForProgramsSupportedTypes';
import { doLogin } from '@/data/start-up/doLogin';
import { delay } from '@/lib/promiseHelper';
import { withStandIn } from '@test/withStandIn';

import { ForegroundEntitlementRefresh } from './ForegroundEntitlementRefresh';

const standIn = withStandIn();
const asked = () => standIn().requests.filter(({ name }) => name === 'GetCheckInsForUserV2').length;

const listeners = new Set<(state: AppStateStatus) => void>();
jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
  listeners.add(listener);
  return { remove: () => listeners.delete(listener) };
});
const turn = (state: AppStateStatus) => act(() => listeners.forEach((listener) => listener(state)));

function CheckIns() {
  useCheckInsDataForProgramsSupportedTypes('2026-03-02');
  return null;
}

test('each return asks once for what several views show', async () => {
  await doLogin('ann@example.com', 'sample-password');
  render(
    <QueryClientProvider client={queryClient}>
      <CheckIns />
      <ForegroundEntitlementRefresh />
      <CheckIns />
    </QueryClientProvider>,
  );
  for (const count of [1, 2, 3]) {
    await waitFor(() => expect(asked()).toBe(count));
    await act(() => delay(300));
    expect(asked()).toBe(count);
    turn('background');
    turn('active');
  }
});
