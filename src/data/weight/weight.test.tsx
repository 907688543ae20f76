import '@test/signedOutPhone';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { queryClient } from '@/data/backend/queryClient';
import { useCheckInsDataForProgramsSupportedTypes } from '@/data/check-ins/useCheckInsDataForProgramsSupportedTypes';
import { CheckInType } from '@/data/gql/enums';
import { doLogin } from '@/data/start-up/doLogin';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';
import { withStandIn } from '@test/withStandIn';

import { formatWeightForDisplay, formatWeightValue } from './formatWeight';
import { useMostRecentWeightData } from './useMostRecentWeightData';
import { useUpdateUserCurrentWeight } from './useUpdateUserCurrentWeight';

withStandIn();
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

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
  const getWeighIn = () => result.current.day.checkIns.find(({ type }) => type === CheckInType.Weight);
  await waitFor(() => expect(getWeighIn()?.isComplete).toBe(false));
  await act(() => result.current.update.mutateAsync({ timestamp: Date.now(), value: 160 }));
  await waitFor(() => expect(getWeighIn()?.isComplete).toBe(true));
});

test('an entered weight comes back as the latest one', async () => {
  await doLogin('ben@example.com', 'sample-password');
  const { result } = renderHook(
    () => ({ latest: useMostRecentWeightData(), update: useUpdateUserCurrentWeight() }),
    { wrapper },
  );
  expect(result.current.latest).toBeUndefined();
  await act(() => result.current.update.mutateAsync({ timestamp: Date.now(), value: 180.46 }));
  const latest = { value: 180.5, date: getTodaysDateFormatted(), unit: 'lbs' };
  await waitFor(() => expect(result.current.latest).toEqual(latest));
});
