import '@test/signedOutPhone';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { cacheClient } from '@/data/backend/cacheClient';
import { emitSumsChanged } from '@/data/logs/changedDays';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { HOUR_MS } from '@/lib/dateHelper/units';
import { delay } from '@/lib/promiseHelper';
import { withStandIn } from '@test/withStandIn';

import type { SleepDataParams } from './SleepDataParams';
import { useSleepReportPreview } from './useSleepReportPreview';

const standIn = withStandIn();
const asked = () =>
  standIn().requests.filter(({ name }) => name === 'LogMetricsAndStagesFromSleepLog').length;

const changeSums = () =>
  act(async () => {
    emitSumsChanged();
    await delay(100);
  });

const Providers = ({ children }: PropsWithChildren) => (
  <ApolloProvider client={cacheClient}>{children}</ApolloProvider>
);

const wentToBedAt = new Date('2025-11-02T23:00').getTime();
/**
 * Id and bedtime stay the same, so only the end and the minutes asleep differ: 5 hours give 300
 * minutes, 8 give 480.
 */
const nightOf = (hours: number): SleepDataParams => ({
  id: 'night',
  date: '2025-11-03',
  wentToBedAt,
  fellAsleepAt: null,
  wokeUpAt: null,
  outOfBedAt: wentToBedAt + hours * HOUR_MS,
  totalMinutesAsleep: hours * 60,
});

test('a night that grows has its stages read anew once the backend has them, and no other log does that', async () => {
  await signInWithPassword('ann@example.com', 'sample-password');
  const { rerender } = renderHook((hours: number) => useSleepReportPreview(nightOf(hours), true), {
    initialProps: 5,
    wrapper: Providers,
  });
  await waitFor(() => expect(asked()).toBe(1));
  await changeSums();
  expect(asked()).toBe(1);

  rerender(8);
  await changeSums();
  // By now the longer night has been asked for, so this signal must not add a third request.
  await changeSums();
  expect(asked()).toBe(2);
});
