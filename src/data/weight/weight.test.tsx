import '@test/signedOutPhone';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { queryClient } from '@/data/backend/queryClient';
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
