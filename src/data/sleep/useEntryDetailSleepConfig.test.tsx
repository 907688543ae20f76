/*
 * Opens the detail hook for a night whose evening logs and stages both fail to load, and checks
 * that each failure is told apart from an empty answer.
 */
import '@test/signedOutPhone';
import { ApolloProvider } from '@apollo/client/react';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { cacheClient } from '@/data/backend/cacheClient';
import { doLogin } from '@/data/start-up/doLogin';
import { withStandIn } from '@test/withStandIn';

import { useEntryDetailSleepConfig } from './useEntryDetailSleepConfig';

const standIn = withStandIn({ now: () => Date.parse('2026-05-20T20:00:00-04:00') });
const wrapper = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={cacheClient}>{children}</ApolloProvider>
);

test('a night whose evening and stages could not be loaded is not said to have none', async () => {
  await doLogin('ann@example.com', 'sample-password');
  // With the evening's logs failing, the late food must stay undefined; an empty list would mean
  // that nothing was eaten.
  standIn().fail({ on: 'PaginatedLogsInRange', status: 502 });
  standIn().fail({ on: 'LogMetricsAndStagesFromSleepLog', status: 502, delayMs: 50 });
  const night = {
    id: 'night',
    timestamp: Date.parse('2026-03-01T23:00:00-05:00'),
    endTimestamp: Date.parse('2026-03-02T07:00:00-05:00'),
  };
  const { result } = renderHook(() => useEntryDetailSleepConfig(night), { wrapper });
  // No data counts as pending while the request runs, and as a failure only once it has ended.
  expect(result.current.stagesLoad.isPending).toBe(true);
  await waitFor(() => expect(result.current.stagesLoad.isLoadingError).toBe(true));
  // The food loads apart from the stages, so the wait above says nothing about it. This pause
  // leaves time for a wrong status to appear.
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(result.current.report.lateFood.status).toBe('unknown');
});
